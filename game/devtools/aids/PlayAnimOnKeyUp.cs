/// Shows an effect again whenever J is let go.
public class PlayAnimOnKeyUp : Behaviour
{
    public SceneObject mainProjectile;
    public ParticleSystem mainParticleSystem;

    public override void OnFrame()
    {
        if (Input.Keyboard.Released((int)KeyCode.J)) mainProjectile.Active = true;
        if (!mainParticleSystem.IsAlive()) mainProjectile.Active = false;
    }
}
