/// Lies on the ground where a foot will land, and gets darker as the foot comes nearer. While the foot is lifted again, there is no shadow.
public class FootShadow : Behaviour
{
    [Needed] public AI2DController boss;
    [Needed] public Transform foot;
    public float highest = 32, lowest = 7;                      // units over the ground: the shadow shows while the foot is between these heights. Below `lowest`, the foot stands on the ground
    public float minOpacity = 0.7f;

    SpriteRenderer shadow;

    public override void OnWake() => shadow = GetBelow<SpriteRenderer>(true);

    public override void OnLateFrame()
    {
        float height = foot.Position.Y - Transform.Position.Y;
        shadow.Enabled = height > lowest && height < highest && boss.IsAnimatorStateWithNameActive("Attack");
        if (!shadow.Enabled) return;
        Transform.Position = Transform.Position with { X = foot.Position.X };
        shadow.color.A = Blend(1, minOpacity, (height - lowest) / (highest - lowest));
    }
}
