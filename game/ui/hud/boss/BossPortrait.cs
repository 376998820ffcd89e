/// The face of the boss whose life the bar shows. He flinches at every blow.
public class BossPortrait : Behaviour
{
    public Image face;
    public Text title;                          // fades with the face; its object has a `LocalizedText`
    public Sprite unknownFace;                  // for a boss without a face of his own
    public float kickAngle = 9;                 // degrees

    [NotStored] public bool hidesName;          // hides the name while a hint takes its place

    const float HurtTime = 0.4f;                // seconds

    Sprite calm, hurt;
    DampedSwing hitSwing;

    public void Show(BossFace boss)
    {
        (calm, hurt) = boss != null ? (boss.calm, boss.hurt) : (unknownFace, unknownFace);
        title.text = "";
        title.Get<LocalizedText>().Term = boss != null ? boss.nameTerm : "";
    }

    public void Flinch() => hitSwing.Kick();

    public override void OnLateFrame()
    {
        (face.sprite, title.color.A) = (hitSwing.Age < HurtTime ? hurt : calm, hidesName ? 0 : face.color.A);
        Transform.LocalAngle = kickAngle * hitSwing.Offset;
    }
}
