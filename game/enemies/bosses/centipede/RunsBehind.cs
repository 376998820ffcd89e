/// Runs behind the picture's left edge. Now and then he claps his shears twice, and snaps into it as far as his neck is long.
/// Whom he catches up with first he pushes before him for a moment: so they know that they have to run.
public class RunsBehind : Behaviour
{
    const float Lunges = 0.16f, Bites = 0.3f, GoesBack = 0.7f;              // seconds
    const float Pushes = 1;                                                 // seconds
    const float Steps = 6, Aside = 5;                       // units up and down from roof to roof, and between what stands on one
    const float Settles = 24;                               // units a second that the mark moves from one to the next

    public float looksIn = 10;                              // units of the picture that he takes
    public float reach = 24;                                // units that he snaps
    public float every = 6, claps = 1;                      // seconds
    public float height;                                    // in the world, of the roofs on which he runs
    public SceneObject bite, mark;                          // what hurts, and what shows before where it will
    public Wind push;                                       // from his back to his nose
    public Animator animator;
    public Activable bitten;                                // as soon as he has got anybody
    public ToggleActivable outrun;                          // once it is on he falls back, out of the picture
    [AudioEvent] public string clap = "", snap = "";

    float time, lunge, behind, pushed;                      // seconds, units, units, seconds
    float marked;                                           // height of the mark
    bool hasClapped;

    public override void OnEnabled()
    {
        (time, lunge, behind, pushed, hasClapped, marked) = (0, 0, 2 * looksIn, 0, false, height);
        (bite.Active, mark.Active, push.Object.Active) = (false, false, true);
    }

    public override void OnFrame()
    {
        if (!PlayerCamera.singleton.Is(out var camera)) return;
        bool isOutrun = outrun is { activated: true };
        behind = MathF.Max(0, behind + (isOutrun ? 2 : -1) * reach * Clock.Delta);
        if (isOutrun) (time, hasClapped) = (0, false);
        time += Clock.Delta;
        float snapsAt = every - Lunges, bitesUntil = every + Bites, left = camera.GetCameraCompPosition().X - camera.ViewportSize.X / 2;
        if (!hasClapped && time > snapsAt - claps) Clap();
        bool isOut = time > snapsAt && time < bitesUntil;
        if (isOut && !bite.Active) Audio.Fire(snap, Object);
        (bite.Active, mark.Active) = (isOut, hasClapped && time < bitesUntil);
        lunge = isOut ? MathF.Min(reach, lunge + reach * Clock.Delta / Lunges) : MathF.Max(0, lunge - reach * Clock.Delta / GoesBack);
        if (time > bitesUntil + GoesBack) (time, hasClapped) = (bitesUntil + GoesBack - every, false);
        Transform.Position = new(left + looksIn + lunge - behind, height, Transform.Position.Z);
        marked = Approach(marked, RoofAt(left + looksIn + reach / 2), Settles * Clock.Delta);
        mark.Transform.Position = new(left + looksIn, marked, mark.Transform.Position.Z);
        if (push.HasAnybody) pushed += Clock.Delta;
        push.Object.Active = pushed < Pushes && !isOutrun;
    }

    // Over a gap the mark stays as high as it is.
    float RoofAt(float x)
    {
        float roof = float.MaxValue;
        for (float aside = -Aside; aside <= Aside; aside += Aside)
            if (Physics.RayCast(new(x + aside, height + Steps), -Vector2.UnitY, 2 * Steps, LayerMask.Of(Layers.Ground), out var hit, triggers: false) && hit.Distance > 0)
                roof = MathF.Min(roof, hit.Point.Y);
        return roof < float.MaxValue ? roof : marked;
    }

    void Clap()
    {
        hasClapped = true;
        animator.Play("Taunt");
        Audio.Fire(clap, Object);
    }

    public override void OnTriggerEnter(Contact contact)
    {
        if (bite.Active && bitten != null && contact.Other.Layer == Layers.PlayerDamageReceiver) bitten.Activate();
    }
}
