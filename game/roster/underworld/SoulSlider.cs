/// A sledge that never stops. Any hero's jump lifts it, and holding the button lifts it higher.
public class SoulSlider : Behaviour
{
    public float minSpeedX = 10, maxSpeedX = 40, maxSpeedY = 40;        // units a second
    public RigidBody rigid;                                             // the sledge's own body if left empty
    public Vector2 jumpVector;                                          // a force
    public Curve forceCurve;                                            // share of the force, from the jump's start to its end
    public float minDuration = 0.2f, maxDuration = 0.4f;                // seconds
    public int jumpAction;
    public CollidingEnumerator groundCheckEnumerator;
    public SceneObject toEnableParticlesOnGrounded;

    ParticleSystem[] allEmitters = [];
    float currentJumpDuration;
    Routine jumpRoutine;

    public bool isGrounded { get; private set; }
    public bool isJumping => jumpRoutine.IsRunning;

    public override void OnStart()
    {
        if (rigid == null) rigid = Get<RigidBody>();
        if (toEnableParticlesOnGrounded != null) allEmitters = toEnableParticlesOnGrounded.GetAllBelow<ParticleSystem>();
    }

    public override void OnPhysicsStep()
    {
        rigid.Velocity = Vector2.Clamp(rigid.Velocity, new(minSpeedX, -maxSpeedY), new(maxSpeedX, maxSpeedY));
        if (isGrounded == groundCheckEnumerator.GetCollidingObjectCount() > 0) return;
        isGrounded = !isGrounded;
        foreach (var emitter in allEmitters) emitter.emits = isGrounded;
    }

    public override void OnFrame()
    {
        if (isGrounded && !isJumping && !PauseManager.IsTimePaused && Anybody(static (player, action) => player.Pressed(action))) jumpRoutine = Run(Jump());
    }

    bool Anybody(Func<InputPlayer, int, bool> does)
    {
        foreach (var hero in PlayerNetSpawner.SpawnedPlayers)
            if (hero != null && hero.PlayerInput is { } player && does(player, jumpAction)) return true;
        return false;
    }

    IEnumerator<Wait> Jump()
    {
        currentJumpDuration = minDuration;
        for (float time = 0; time < currentJumpDuration; time += Clock.Step)
        {
            rigid.AddForce(jumpVector * (forceCurve?.At(time / currentJumpDuration) ?? 1));
            if (Anybody(static (player, action) => player.Held(action))) currentJumpDuration = float.Min(currentJumpDuration + 2 * Clock.Step, maxDuration);
            yield return Wait.NextStep;
        }
    }
}
