/// Finds the ground that the view should rest on. While a hero only hops, that is the ground he left; when he falls farther, the ground he will land on.
/// Where things fall up, it counts all heights upside down.
public class LandingScout
{
    const float IgnoredRise = 13;                                   // units that a hero rises before the view rises too
    const float ForesightTime = 1.5f, StepTime = 0.1f;              // seconds of a hero's flight that are predicted; seconds between two points of that prediction
    const float LandingWatchTime = 0.95f;                           // the view starts to move this many seconds before a landing; any earlier, the hero could still jump again and land elsewhere
    const float TimeLeftWhenSettled = 0.1f, SettlingTime = 0.4f;    // seconds before a landing at which the view has reached its new height; seconds that it takes to get there
    const float GroundSlack = 9;                                    // units: until shortly before a landing, the view may rest this far above the ground on which the hero will land
    const float CameraLag = 0.14f;                                  // seconds that the camera is behind its aim
    const float FallAcceleration = 70, GlideLoweringShare = 0.8f;   // units a second that a falling hero gains each second; how low the view may be during a glide, as a share of the usual limit
    const float EdgeLookTime = 0.4f, MaxEdgeLowering = 12;          // seconds ahead of a running hero at which the ground is checked for an edge; most units that the view is lowered at an edge
    const float GroundSearchDepth = 90, FootClearance = 0.5f;       // units
    const float SinkingSpeed = 6;                                   // units a second; a light that sinks faster no longer holds its hero

    static readonly LayerMask ground = LayerMask.Of(Layers.Ground, Layers.OnlyPlayerGround);

    float up = 1;                                       // -1 where things fall up
    float baseHeight = float.NaN;                       // height of the ground that the hero left. If he rises far above this height, or falls below it, the height follows him

    /// Units down to the ground ahead; 0 while the view rests on the ground that the hero left.
    public float HeightAboveLanding { get; private set; }

    public void Reset() => (baseHeight, HeightAboveLanding) = (float.NaN, 0);

    /// Returns the height that the view should rest on. It is never more than `deepest` below the hero, or he would leave the screen.
    public float GroundHeightFor(Custom2DController hero, float deepest, bool isRunning)
    {
        if (up != Footing.Up.Y) (up, baseHeight) = (Footing.Up.Y, float.NaN);
        Vector2 place = FlipIfUpsideDown(hero.GetTransformPosition().Flat()), speed = hero.RigidB2D != null ? FlipIfUpsideDown(hero.RigidB2D.Velocity) : default;
        HeightAboveLanding = 0;
        if (float.IsNaN(baseHeight) || !IsInFlight(hero))
        {
            baseHeight = place.Y;
            return isRunning && hero.IsGrounded ? baseHeight - DropBeyondEdge(place, speed) : baseHeight;
        }
        bool isBelow = place.Y <= baseHeight;
        baseHeight = Math.Clamp(baseHeight, place.Y - IgnoredRise, place.Y);
        bool crushes = IsCrushing(hero);
        if (!crushes && (speed.Y >= 0 || IsIn(hero, StateNames.Attack)) || HangsFromLight(hero)) return baseHeight;

        var falls = crushes ? new(0, -hero.maxSpeedY) : speed;
        var (landing, time) = PredictLanding(place, falls, hero.IsGliding ? 0 : FallAcceleration, hero.maxSpeedY);
        if (time > LandingWatchTime && !isBelow && !hero.IsGliding) return baseHeight;
        if (time > ForesightTime) landing = GroundUnder(place + new Vector2(speed.X * EdgeLookTime, 0)) ?? place.Y - GroundSearchDepth;
        HeightAboveLanding = place.Y - landing;
        if (landing >= baseHeight) return landing;
        float lowest = place.Y - deepest * (hero.IsGliding ? GlideLoweringShare : 1) + speed.Y * CameraLag;
        return MathF.Min(baseHeight, MathF.Max(landing + Blend(0, GroundSlack, (time - TimeLeftWhenSettled) / SettlingTime), lowest));
    }

    /// Returns the units down to the ground where the leader of several heroes will land, or 0 while he isn't falling.
    public float HeightAboveLandingOf(Custom2DController leader)
    {
        GroundHeightFor(leader, deepest: 0, isRunning: false);
        return HeightAboveLanding;
    }

    bool IsInFlight(Custom2DController hero) => (!hero.IsGrounded || hero.IsJumping) && (up * hero.CustomGravity > 0 || IsCrushing(hero))
        && !IsIn(hero, StateNames.StickOnWall) && !IsIn(hero, StateNames.GrabCorner) && !IsIn(hero, StateNames.FlyMode) && !IsIn(hero, StateNames.GodMode);

    // A crushing blow holds a hero in the air for a moment, but then he falls. All other blows in the air only hold him.
    static bool IsCrushing(Custom2DController hero) => hero.FightP.Is(out var fight) && fight.IsCrushing;

    // A hero who hangs from his light swings up and down, but only falls if the light does.
    bool HangsFromLight(Custom2DController hero) =>
        hero.PlayerController.Is(out var own) && own.underworldSoul.Is(out var light) && light.rigid.Is(out var body) && FlipIfUpsideDown(body.Velocity).Y > -SinkingSpeed;

    static bool IsIn(Custom2DController hero, string state) => hero.stateMachine != null && hero.stateMachine.IsStateActive(state);

    // Returns how far to lower the view before a running hero reaches an edge. If the camera waited until he falls, it would be too late.
    float DropBeyondEdge(Vector2 place, Vector2 speed) =>
        GroundUnder(place + new Vector2(speed.X * EdgeLookTime, GroundSlack)) is { } below ? Math.Clamp(place.Y - below - GroundSlack - MaxEdgeLowering / 4, 0, MaxEdgeLowering) : 0;

    float? GroundUnder(Vector2 place) => Physics.RayCast(FlipIfUpsideDown(place), FlipIfUpsideDown(-Vector2.UnitY), GroundSearchDepth, ground, out var hit, triggers: false) ? up * hit.Point.Y : null;

    Vector2 FlipIfUpsideDown(Vector2 place) => place with { Y = up * place.Y };

    /// Returns where and when a hero's fall ends if he carries on like this. A wall also ends the fall, because the hero will hold on to the wall.
    (float Height, float Time) PredictLanding(Vector2 place, Vector2 speed, float gain, float quickest)
    {
        place.Y += FootClearance;
        for (float time = 0; time < ForesightTime - StepTime; time += StepTime)
        {
            speed.Y = MathF.Max(speed.Y - gain * StepTime, -quickest);
            var next = place + speed * StepTime;
            if (Physics.LineCast(FlipIfUpsideDown(place), FlipIfUpsideDown(next), ground, out var hit, triggers: false)) return (up * hit.Point.Y, time + hit.Distance / speed.Length());
            place = next;
        }
        return (place.Y, float.PositiveInfinity);
    }
}
