/// Runs behind the picture's left edge. Now and then he claps his shears twice, and snaps into it as far as his neck is long.
/// Whom he catches up with first he pushes before him for a moment: so they know that they have to run.
public class RunsBehind : Behaviour
{
    const float Lunges = 0.16f, Bites = 0.3f, GoesBack = 0.7f;              // seconds
    const float Pushes = 1;                                                 // seconds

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
    bool hasClapped;

    public override void OnEnabled()
    {
        (time, lunge, behind, pushed, hasClapped) = (0, 0, 2 * looksIn, 0, false);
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
        mark.Transform.Position = new(left + looksIn, height, mark.Transform.Position.Z);
        if (push.HasAnybody) pushed += Clock.Delta;
        push.Object.Active = pushed < Pushes && !isOutrun;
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
