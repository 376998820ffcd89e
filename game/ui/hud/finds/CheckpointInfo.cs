/// The HUD's gauge of oil.
public class CheckpointInfo
{
    public SceneObject handler;
    public Image checkpointBonusGauge;
    public Animator anim;
    public string toPlayOnNotUsable = "";       // a state of it: there isn't enough
}
