/// The effects that the HUD shows on a hero's bars when they gain power or life.
public class PlayerUIFxToSpawn
{
    public SceneObject powerUpFx, lifeFx;       // templates
}
