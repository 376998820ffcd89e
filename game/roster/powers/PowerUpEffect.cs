/// What a hero's power does to those around him.
public abstract class PowerUpEffect : Behaviour
{
    public virtual void ApplyPowerUpEffect() { }
}
