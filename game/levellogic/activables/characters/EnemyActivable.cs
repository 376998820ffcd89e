/// Puts enemies to sleep when they appear, and wakes them when activated.
public class EnemyActivable : ReferenceActivable
{
    public bool flipCharacter;
    public int animationIndex;                      // the enemy's sleeping pose
    [Needed, RaskoToTavikLib.StateName] public string stateToGo = StateNames.NormalMovement;
    public bool skipTransition;                     // wakes the enemy at once, without an animation
    public bool changeRotation;
    public float rotationToGo;                      // degrees

    public override Type[] CompatibleTypes => ObjectOrComponent<Custom2DController>();

    public override void OnEnabled()
    {
        PreparesComponent<Custom2DController>(ApplyParameters);
        ActsOnComponent<Custom2DController>(ActivateController);
        base.OnEnabled();
    }

    public void ApplyParameters(Custom2DController enemy) => EnemySleep.Begin(enemy, animationIndex, flipCharacter, changeRotation ? rotationToGo : null);

    public void ActivateController(bool activated, Custom2DController enemy)
    {
        if (!activated || enemy.Animator == null) return;
        if (skipTransition) EnemySleep.EndAtOnce(enemy, stateToGo);
        else EnemySleep.End(enemy, stateToGo);
    }
}
