/// Plays a character in place of a person. In each physics step, it decides where to go and which buttons to press.
/// The game treats these inputs like those of a pad, so the character has the same moves and limits as everybody.
public partial class PlayerIA : Behaviour
{
    /// Saved data contains these numbers.
    public enum IAType { Fight = 0, Runner = 1, Follow = 2, AttackEnemies = 3, GatherBonuses = 4, Friend = 5 }

    public IAType type;
    public float distanceHit = 7.5f;                            // units from an opponent within which the character strikes
    public float maxTimeInPowerup = 4;                          // longest time in seconds that it holds down the power button
    public float minDistToMoveX = 3;                            // units to the goal below which the character doesn't move
    public bool active;

    const float TimeWithoutBonuses = 2;                         // seconds after leaving a jump zone until the character goes for bonuses again

    Custom2DController controller;
    Graph2D currentGraph;
    WayGuide guide;

    // Zones in which the level wants computer-controlled heroes to jump or attack.
    bool inJumpZoneBehavior, inAttackAIZone;
    Collider lastJumpZone;
    AttackAIZone lastAttackZone;
    float noBonusTime;                                          // seconds left

    public float currentWallJumpZoneDirection { get; set; } = 1;

    /// The place to which the character steers now.
    public Vector2 lastTarget { get; private set; }

    InputHandler Inputs => controller.inputHandler;
    Vector2 Place => controller.GetRigidPosition();
    PlayerControllerCustom Hero => controller.PlayerController;

    public Graph2D CurrentGraph
    {
        get
        {
            if (currentGraph == null && Scenes.FindTagged(IAGraph.GraphTag).Is(out var found)) currentGraph = found.Get<Graph2D>();
            if (currentGraph == null) TavikDebug.DebugLogError("Cannot find Graph2D in scene. IA " + Object.Name + " cannot work");
            return currentGraph;
        }
        set => currentGraph = value;
    }

    /// From now on, the computer plays this character.
    public void InitAI(Custom2DController controller)
    {
        this.controller = controller;
        controller.PlayerInput = null;
        (inJumpZoneBehavior, inAttackAIZone, noBonusTime, active) = (false, false, 0, true);
        (lastAttackWas, lastAttackChoosingWas, lastAttackType) = (0, 0, NextAttack.none);
        BeginAsFriend();
    }

    public void Activate(bool active) => this.active = active;

    public override void OnFrame()
    {
        if (!active) return;
        lastAttackWas += Clock.Delta;
        lastAttackChoosingWas += Clock.Delta;
    }

    /// Plays one physics step. The character's states call it whenever the character is free to act.
    public void NormalAIBehavior(bool attacks)
    {
        if (!active || controller == null || CurrentGraph == null) return;
        if (noBonusTime > 0) noBonusTime -= Clock.Step;
        if (inAttackAIZone && (lastAttackZone == null || !lastAttackZone.IsOnAndActive || !lastAttackZone.col.IsOnAndActive)) inAttackAIZone = false;
        switch (type)
        {
            case IAType.Fight: Fight(); break;
            case IAType.Runner: RunnerBehavior(); break;
            case IAType.Follow: FollowBehavior(); break;
            case IAType.AttackEnemies: AttackEnemies(); break;
            case IAType.GatherBonuses: GatherBonuses(); break;
            case IAType.Friend: KeepCompany(); break;
        }
    }

    // ---- zones

    public override void OnTriggerEnter(Contact contact)
    {
        if (!active) return;
        if (contact.Other.Get<ForceJumpIAZone>().Is(out var jumps))
        {
            lastJumpZone = jumps.col;
            EnterWallJumpZone();
        }
        else if (contact.Other.Get<AttackAIZone>().Is(out var strikes)) EnterAttackAIZone(strikes);
    }

    public override void OnTriggerExit(Contact contact)
    {
        if (!active) return;
        if (inJumpZoneBehavior && contact.Other.Get<ForceJumpIAZone>() != null) ExitJumpZone();
        else if (inAttackAIZone && contact.Other.Get<AttackAIZone>() != null) ExitAttackAIZone();
    }

    public void EnterWallJumpZone()
    {
        if (!inJumpZoneBehavior) guide?.ForgetLeap();
        inJumpZoneBehavior = true;
    }

    public void ExitJumpZone() => (inJumpZoneBehavior, noBonusTime) = (false, TimeWithoutBonuses);

    public void EnterAttackAIZone(AttackAIZone zone)
    {
        if (!inAttackAIZone) (inAttackAIZone, lastAttackZone) = (true, zone);
    }

    public void ExitAttackAIZone() => inAttackAIZone = false;

    // Jumps on the spot as often as possible.
    void JumpInZone()
    {
        if (lastJumpZone == null || !lastJumpZone.IsOnAndActive || !lastJumpZone.CollideWith(controller.PhysicColComp))
        {
            ExitJumpZone();
            return;
        }
        bool isFree = !controller.IsJumping || controller.RigidB2D.Velocity.Y < 0, jumps = isFree && controller.AvailableJumps > 0;
        Press(new(0, false, jumps, jumps || controller.IsJumping || MayGlide), 0);
    }
}
