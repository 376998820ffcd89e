/// Finds the ground that a hero's picture should stand on: the one he left while he hops, and in good time the one he will land on.
/// Where things fall up it reckons upside down: its heights grow the way that he stands.
public class LandingScout
{
    const float RiseRoom = 13;                          // units that he rises before the picture does
    const float Foresight = 1.5f, Stride = 0.1f;        // seconds of his flight that are looked through, and of each stretch of it
    const float Sure = 0.95f;                           // seconds before a landing from which it is looked at; until then he may well jump again
    const float Settled = 0.1f, Settling = 0.4f;        // seconds before a landing at which its height is taken, and in which that comes about
    const float Slack = 9;                              // units by which ground may lie below its usual place and be seen
    const float Lag = 0.14f;                            // seconds that the camera is behind its aim
    const float FallGain = 70, GlideRoom = 0.8f;        // units a second that a fall gains each second; a glide's share of the deepest look
    const float EdgeLead = 0.4f, EdgeLook = 12;         // seconds that a runner is looked ahead of, and the most units that it looks down there
    const float Deepest = 90, Ankles = 0.5f;            // units
    const float Sinking = 6;                            // units a second from which a light no longer holds its hero

    static readonly LayerMask ground = LayerMask.Of(Layers.Ground, Layers.OnlyPlayerGround);

    float up = 1;                                       // -1 where things fall up
    float footing = float.NaN;                          // the height that he left, or has since carried the picture to

    /// Units to the ground that is looked for; 0 when it is the one he left.
    public float Drop { get; private set; }

    public void Forget() => (footing, Drop) = (float.NaN, 0);

    /// The height that the picture stands on. It is never more than `deepest` below him, or he would leave it.
    public float HeightFor(Custom2DController hero, float deepest, bool isRunning)
    {
        if (up != Footing.Up.Y) (up, footing) = (Footing.Up.Y, float.NaN);
        Vector2 place = Turned(hero.GetTransformPosition().Flat()), speed = hero.RigidB2D != null ? Turned(hero.RigidB2D.Velocity) : default;
        Drop = 0;
        if (float.IsNaN(footing) || !IsInFlight(hero))
        {
            footing = place.Y;
            return isRunning && hero.IsGrounded ? footing - LookOverEdge(place, speed) : footing;
        }
        bool isBelow = place.Y <= footing;
        footing = Math.Clamp(footing, place.Y - RiseRoom, place.Y);
        bool crushes = IsCrushing(hero);
        if (!crushes && (speed.Y >= 0 || IsIn(hero, StateNames.Attack)) || IsHeldByLight(hero)) return footing;

        var falls = crushes ? new(0, -hero.maxSpeedY) : speed;
        var (landing, time) = Landing(place, falls, hero.IsGliding ? 0 : FallGain, hero.maxSpeedY);
        if (time > Sure && !isBelow && !hero.IsGliding) return footing;
        if (time > Foresight) landing = GroundUnder(place + new Vector2(speed.X * EdgeLead, 0)) ?? place.Y - Deepest;
        Drop = place.Y - landing;
        if (landing >= footing) return landing;
        float lowest = place.Y - deepest * (hero.IsGliding ? GlideRoom : 1) + speed.Y * Lag;
        return MathF.Min(footing, MathF.Max(landing + Blend(0, Slack, (time - Settled) / Settling), lowest));
    }

    /// Units to the ground that he will land on, for who leads friends; 0 while none is looked for.
    public float DropOf(Custom2DController leader)
    {
        HeightFor(leader, deepest: 0, isRunning: false);
        return Drop;
    }

    bool IsInFlight(Custom2DController hero) => (!hero.IsGrounded || hero.IsJumping) && (up * hero.CustomGravity > 0 || IsCrushing(hero))
        && !IsIn(hero, StateNames.StickOnWall) && !IsIn(hero, StateNames.GrabCorner) && !IsIn(hero, StateNames.FlyMode) && !IsIn(hero, StateNames.GodMode);

    // It holds him in the air for a moment, without weight, but nobody stands there. All other blows in the air only hold him.
    static bool IsCrushing(Custom2DController hero) => hero.FightP.Is(out var fight) && fight.IsCrushing;

    // Who hangs from his light swings up and down, but falls only with it.
    bool IsHeldByLight(Custom2DController hero) =>
        hero.PlayerController.Is(out var own) && own.underworldSoul.Is(out var light) && light.rigid.Is(out var body) && Turned(body.Velocity).Y > -Sinking;

    static bool IsIn(Custom2DController hero, string state) => hero.stateMachine != null && hero.stateMachine.IsStateActive(state);

    // A fall is too short for the camera to begin only then.
    float LookOverEdge(Vector2 place, Vector2 speed) =>
        GroundUnder(place + new Vector2(speed.X * EdgeLead, Slack)) is { } below ? Math.Clamp(place.Y - below - Slack - EdgeLook / 4, 0, EdgeLook) : 0;

    float? GroundUnder(Vector2 place) => Physics.RayCast(Turned(place), Turned(-Vector2.UnitY), Deepest, ground, out var hit, triggers: false) ? up * hit.Point.Y : null;

    Vector2 Turned(Vector2 place) => place with { Y = up * place.Y };

    /// Where and when his fall ends if he keeps on as he does. A wall ends it too: he will hold on to it.
    (float Height, float Time) Landing(Vector2 place, Vector2 speed, float gain, float quickest)
    {
        place.Y += Ankles;
        for (float time = 0; time < Foresight - Stride; time += Stride)
        {
            speed.Y = MathF.Max(speed.Y - gain * Stride, -quickest);
            var next = place + speed * Stride;
            if (Physics.LineCast(Turned(place), Turned(next), ground, out var hit, triggers: false)) return (up * hit.Point.Y, time + hit.Distance / speed.Length());
            place = next;
        }
        return (place.Y, float.PositiveInfinity);
    }
}
