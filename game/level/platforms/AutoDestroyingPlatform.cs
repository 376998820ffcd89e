using Tavik.Visual;

/// A platform that lasts a while, shakes, tumbles away and comes back, for ever. Its children are its visible parts;
/// an `AutoDestroyingPlatformHandler` above it in the hierarchy starts it.
public class AutoDestroyingPlatform : Behaviour, IChecked, PrefabPool.IPooled
{
    const float TumbleTime = 1;                     // seconds of falling until it disappears

    [Needed] public RigidBody myRigid;
    [Needed] public BoxCollider myCollider;
    public ClipPlayer respawnAnim;
    public int minLifeTime, maxLifeTime;            // seconds until it shakes: a random whole number from `minLifeTime` to `maxLifeTime` - 1; if both are equal, exactly that number
    public int minDownTime, maxDownTime;            // seconds from the drop to the return
    public int shakeTime;
    public Vector2 minVelocityOnDestroy, maxVelocityOnDestroy;
    public float minAngularVelocityOnDestroy, maxAngularVelocityOnDestroy;
    public BrownianMotionPhysic.PositionMoveParams shakeNoiseSettings = new();
    [FxName] public string onDestroyFx, onRespawnFx;         // kept for stored data; nothing reads them
    [AudioEvent] public string shakeSound, destroySound, respawnSound;

    Dice rand;
    Wobble noise;
    Vector2 home;
    bool isAway;                                    // from the first shake to the return
    Routine cycle;

    public override void OnWake() => noise = Wobble.Random();

    public void InitDestroyablePlatform(int seed)
    {
        rand = new(seed);
        Stop(cycle);
        cycle = Run(Cycle());
    }

    /// Starts the cycle again, because it ended when the platform was switched off. A platform that had left its place is put back first.
    public override void OnEnabled()
    {
        if (rand is null || cycle.IsRunning) return;
        if (isAway) ComeBack();
        cycle = Run(Cycle());
    }

    public void OnInstantiate() { }

    public void OnRelease()
    {
        if (isAway) ComeBack();
    }

    IEnumerator<Wait> Cycle()
    {
        while (true)
        {
            yield return Wait.Seconds(RandomSeconds(minLifeTime, maxLifeTime));
            yield return Wait.For(Shake());
            Drop();
            int downTime = RandomSeconds(minDownTime, maxDownTime);
            yield return Wait.Seconds(TumbleTime);
            TogglePlatform(false);
            Halt();
            if (downTime > TumbleTime) yield return Wait.Seconds(downTime - TumbleTime);
            ComeBack();
            Audio.Fire(respawnSound, Object);
        }
    }

    int RandomSeconds(int least, int most) => least < most ? rand.Int(least, most) : most;

    IEnumerator<Wait> Shake()
    {
        (home, isAway) = (myRigid.Position, true);
        Audio.Fire(shakeSound, Object);
        for (float elapsed = 0; elapsed < shakeTime; elapsed += Clock.Step)
        {
            yield return Wait.NextStep;
            var offset = noise.Next(shakeNoiseSettings._positionFrequency, shakeNoiseSettings._positionFractalLevel).Flat() / Wobble.FractalScale;
            myRigid.MoveTo(home + offset * shakeNoiseSettings._positionAmplitude);
        }
        if (shakeTime > 0) yield return Wait.NextStep;          // lets the last move finish
    }

    void Drop()
    {
        var dice = Dice.Shared;
        (myRigid.Position, myRigid.Kind, myCollider.Enabled) = (home, BodyKind.Dynamic, false);
        myRigid.Velocity = new(dice.Float(minVelocityOnDestroy.X, maxVelocityOnDestroy.X), dice.Float(minVelocityOnDestroy.Y, maxVelocityOnDestroy.Y));
        myRigid.AngularVelocity = dice.Float(minAngularVelocityOnDestroy, maxAngularVelocityOnDestroy) * (dice.Chance(0.5f) ? 1 : -1);
        Audio.Fire(destroySound, Object);
    }

    void Halt() => (myRigid.Kind, myRigid.Velocity, myRigid.AngularVelocity, myRigid.Angle) = (BodyKind.Kinematic, Vector2.Zero, 0, 0);

    // Makes the platform solid again only now. While its parts were hidden, it would have been an invisible floor.
    void ComeBack()
    {
        Halt();
        (myRigid.Position, myCollider.Enabled, isAway) = (home, true, false);
        TogglePlatform(true);
        if (respawnAnim != null) respawnAnim.Play();
    }

    public void TogglePlatform(bool active)
    {
        foreach (var child in Transform) child.Object.Active = active;
    }

    public IEnumerable<Mistake> SetupMistakes()
    {
        if (!Object.IsTemplate && GetAbove<AutoDestroyingPlatformHandler>() == null) yield return new(nameof(Object), "never starts: put it below an AutoDestroyingPlatformHandler");
    }
}
