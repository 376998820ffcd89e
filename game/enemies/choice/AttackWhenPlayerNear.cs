/// A reflex: an enemy strikes at once at a hero who comes too near, even if it isn't the enemy's turn.
public class AttackWhenPlayerNear : Behaviour
{
    public enum StateTestType { OnlyInState = 0, OnlyNotInState = 1 }
    public enum AtkTypeToTrigger { Normal = 0, GoToState = 1 }

    public AI2DController controller;
    // Overridden in content/creatures/TrialCreatures.cs and content/creatures/thistle/Thistle.Figures.cs.
    public float forwardRange = 5, backwardRange = 5, upRange = 20, downRange = 1;      // units

    // When the enemy may strike.
    public bool onlyGrounded = true;
    public StateTestType stateTestType;
    public string[] stateDoNotTrigger = [], onlyTriggerInThisStates = [];
    public float cooldown;                                      // seconds from one try to attack to the next, even if the first try failed

    // What the enemy does when a hero comes too near.
    public AtkTypeToTrigger atkTypeToTrigger;
    public EnemyAttackSetType attackSet;
    public int attackIndex = -1;
    public string stateToGo = "";

    // Which heroes make the enemy strike.
    public bool onlyPlayerGrounded, onlyPlayerNotGrounded;
    public StateTestType playerTargetStateTestType = StateTestType.OnlyNotInState;
    public string[] playerTargetStateDoNotTrigger = [], playerTargetOnlyTriggerInThisStates = [];

    float currentCooldown;

    public override void OnEnabled() => currentCooldown = 0;

    public override void OnFrame()
    {
        if (currentCooldown > 0) currentCooldown -= Clock.Delta;
        else if (CanStrike && FirstHeroInReach().Is(out var hero) && Provokes(hero)) StartAttack(hero);
    }

    bool CanStrike => controller != null && !controller.IsDead && (!onlyGrounded || controller.IsGrounded)
        && PassesStateTest(controller.stateMachine, stateTestType, onlyTriggerInThisStates, stateDoNotTrigger);

    Custom2DController FirstHeroInReach()
    {
        foreach (var hero in PlayerNetSpawner.SpawnedPlayers)
        {
            if (hero == null) continue;
            var way = hero.Transform.Position - controller.Transform.Position;
            float ahead = way.X * controller.GetSpriteDirection();
            if (ahead < forwardRange && ahead > -backwardRange && way.Y < upRange && way.Y > -downRange) return hero;
        }
        return null;
    }

    bool Provokes(Custom2DController hero) => !(hero.IsGrounded ? onlyPlayerNotGrounded : onlyPlayerGrounded)
        && PassesStateTest(hero.stateMachine, playerTargetStateTestType, playerTargetOnlyTriggerInThisStates, playerTargetStateDoNotTrigger);

    static bool PassesStateTest(StateMachine machine, StateTestType test, string[] allowed, string[] forbidden) =>
        machine != null && (test == StateTestType.OnlyInState ? IsInAny(machine, allowed) : !IsInAny(machine, forbidden));

    static bool IsInAny(StateMachine machine, string[] tags)
    {
        foreach (var tag in tags)
        {
            if (!machine.ActiveTags.Keys.Contains(tag)) TavikDebug.DebugLog($"AttackWhenPlayerNear : {machine.Name} has no state \"{tag}\"");      // logged once, as the next line makes the tag known
            if (machine.IsStateActive(tag)) return true;
        }
        return false;
    }

    void StartAttack(Custom2DController hero)
    {
        currentCooldown = cooldown;
        if (atkTypeToTrigger == AtkTypeToTrigger.GoToState) controller.stateMachine.TransitionTo(stateToGo, hero);
        else controller.stateMachine.TransitionTo(StateNames.Attack, new AttackStateParam { attackIndex = attackIndex, attackSetIndex = (int)attackSet });
    }
}
