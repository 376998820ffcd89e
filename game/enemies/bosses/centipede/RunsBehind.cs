/// Chases the heroes from behind the left edge of the screen. Now and then he claps his shears twice and snaps into view, as far as his neck is long.
/// The first heroes that he catches up with are pushed along for a moment, so that they know they have to run.
public class RunsBehind : Behaviour
{
    const float Lunges = 0.16f, Bites = 0.3f, GoesBack = 0.7f;              // seconds
    const float Pushes = 1;                                                 // seconds
    const float Steps = 6, Aside = 5;                       // units: how far up and down roofs are searched; space between the search rays
    const float Settles = 24;                               // units a second at which the mark moves from roof to roof

    public float looksIn = 10;                              // units of him that are on screen
    public float reach = 24;                                // units that he snaps forward
    public float every = 6, claps = 1;                      // seconds between two bites; seconds from his clap to the bite
    public float height;                                    // height in the world of the roofs on which he runs
    public SceneObject bite, mark;                          // the part that hurts; the mark that shows beforehand where it will
    public Wind push;                                       // blows from his back to his nose
    public Animator animator;
    public Activable bitten;                                // switched on as soon as he has bitten somebody
    public ToggleActivable outrun;                          // while this is on, he falls back off screen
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

    // Over a gap, the mark stays at its height.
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
