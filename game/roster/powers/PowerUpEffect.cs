/// An effect of a hero's power on everybody around him.
public abstract class PowerUpEffect : Behaviour
{
    public virtual void ApplyPowerUpEffect() { }
}
