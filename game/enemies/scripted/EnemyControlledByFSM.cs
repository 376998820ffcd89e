using RaskoToTavikLib;

/// An enemy does what its script says. The script runs only while the enemy is free to obey.
public class EnemyControlledByFSM : EnemyState
{
    public enum Actions { Wait = 0, MoveToPosition = 1, MoveToClosestPlayer = 2, AttackClosestPlayer = 3, Retreat = 4 }

    const float RetreatStep = 15;                               // units

    ScriptMachine FSM;

    public Actions CurrentAction { get; set; }
    public Vector2 Target { get; set; }
    public AttackStateParam Attack { get; set; }                // the attack to use; its `attackSetIndex` is an index into the enemy's `attackSets`
    public bool CanAttack { get; set; }

    public override void Init()
    {
        base.Init();
        FSM = StateMachine.Get<ScriptMachine>();
        SwitchScript(false);
        CurrentAction = Actions.Wait;
    }

    public override void Enter()
    {
        base.Enter();
        controller.ResetTarget();
        CanAttack = false;
        SwitchScript(true);
    }

    public override void FixedUpdateState()
    {
        base.FixedUpdateState();
        Fight.attackWaitTime -= Clock.Step;
        if (!IsPlaying("LightHit")) controller.CanChooseToMove = true;
        switch (CurrentAction)
        {
            case Actions.MoveToPosition: Head(Target); break;
            case Actions.AttackClosestPlayer when !IsPlayingTag("Hit") && VisibilityUtility.CanUseAttack(controller, Attack): VisibilityUtility.AttackClosestPlayer(controller, Attack); break;
            case Actions.AttackClosestPlayer or Actions.MoveToClosestPlayer: Approach(); break;
            case Actions.Retreat: Retreat(); break;
            default: controller.ResetTarget(); break;
        }
    }

    void Approach()
    {
        if (controller.ClosestHero.Is(out var hero)) Head(PlaceOf(hero));
    }

    void Retreat()
    {
        if (PlayerNetSpawner.SpawnedPlayers.Count > 0) Head(Position + RetreatStep * Unit(Position - RaskoToTavikGeometry.GetCenterOfPlayers(false, true).Flat()));
    }

    void Head(Vector2 point)
    {
        Target = point;
        bool isPlain = !controller.rayCastForDetection && !IsOutOfSight(point) && !controller.IsTargetSameSideOfWall(point.X);
        if (isPlain || controller.HasLineOfSightTo(point)) controller.SetTarget(point);
    }

    public override void Exit()
    {
        base.Exit();
        controller.ResetTarget();
        SwitchScript(false);
    }

    void SwitchScript(bool on)
    {
        if (FSM != null) FSM.Enabled = on;
    }
}
