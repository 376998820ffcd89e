/// The HUD's gauge of oil.
public class CheckpointInfo
{
    public SceneObject handler;
    public Image checkpointBonusGauge;
    public Animator anim;
    public string toPlayOnNotUsable = "";       // state of the animator that plays when there isn't enough oil
}
