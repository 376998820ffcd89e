namespace ScriptActions;

/// Checks whether an enemy may start a certain attack now.
public class CanAIAttack : OneShotAction
{
    public ScriptVariable<SceneObject> controllerObject = new();
    public int attackSetIndex;                                  // number of the attack set
    public ScriptVariable<int> attackIndex = new();             // number of the attack in that set
    public ScriptVariable<bool> storeResult = new();
    public bool everyFrame;                                     // checks again after each physics step

    protected override bool ActsEachFrame => everyFrame && !storeResult.IsNone;

    public override void OnEnter()
    {
        RunsEachFrame = false;
        base.OnEnter();
        if (ActsEachFrame) Run(CheckEachStep());
    }

    IEnumerator<Wait> CheckEachStep()
    {
        while (true)
        {
            yield return Wait.NextStep;
            Act();
        }
    }

    protected override void Act()
    {
        if (ObjectOf(controllerObject).Is(out var foe) && foe.Get<AI2DController>().Is(out var enemy))
            storeResult.Store(VisibilityUtility.CanUseAttack(enemy, new() { attackIndex = attackIndex.value, attackSetIndex = attackSetIndex, randomChoose = true }));
    }
}
