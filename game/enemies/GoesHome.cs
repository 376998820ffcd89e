/// A foe that has followed heroes too far gives up and runs home, so that nobody drags a crowd behind him.
/// Once all heroes have left the foe behind, off screen, it is put there at once.
public class GoesHome : Behaviour
{
    const float CheckInterval = 1;                              // seconds
    const float HomeRadius = 8;                                 // units from home within which it has arrived

    public float roamingRange = 130;                            // units from its home: if the foe is farther away than this, it stops following heroes
    public float left = 100;                                    // units, a screen's width: if all heroes are farther away than this, they have left the foe behind

    AI2DController body;
    Vector2 home;
    bool hasHome;
    float timeSinceCheck;

    public override void OnWake() => body = Get<AI2DController>();

    /// Each time it comes out of the pool, a foe has a new home.
    public override void OnEnabled() => (hasHome, timeSinceCheck) = (false, 0);

    public override void OnFrame()
    {
        if ((timeSinceCheck += Clock.Delta) < CheckInterval) return;
        timeSinceCheck = 0;
        if (body.IsDead || body.isControlled || body.GetIsAlly() || body.IsIn(StateNames.Spawning)) return;
        var place = body.GetPosition().Flat();
        if (!hasHome) (home, hasHome) = (place, true);
        bool isOnItsWay = body.IsIn(StateNames.FastRunTransition);
        if (!isOnItsWay && !body.IsIn(StateNames.NormalMoveState)) return;
        float away = Vector2.Distance(place, home);
        if (away < HomeRadius) return;
        if (IsLeftBehind(place) && !PlayerCamera.IsInCamera(home.WithZ(0))) TeleportHome();
        else if (away > roamingRange && !isOnItsWay && !body.IsIn(StateNames.Attack)) body.stateMachine.TransitionTo(StateNames.FastRunTransition, new FastRunTransitionParam { target = home, tolerance = HomeRadius / 2 });
    }

    bool IsLeftBehind(Vector2 place)
    {
        foreach (var hero in PlayerNetSpawner.SpawnedPlayers)
            if (hero != null && Vector2.Distance(hero.GetPosition().Flat(), place) < left) return false;
        return !PlayerCamera.IsInCamera(place.WithZ(0));
    }

    void TeleportHome()
    {
        body.stateMachine.TransitionTo(StateNames.NormalMovement);
        body.StandStill();
        body.RigidB2D.Velocity = Vector2.Zero;
        body.SetPosition(home.WithZ(body.GetPosition().Z));
    }
}
