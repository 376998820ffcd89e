/// Puts enemies to sleep as they arrive, and wakes them when it is activated.
public class EnemyActivable : ReferenceActivable
{
    public bool flipCharacter;
    public int animationIndex;                      // the pose in which it sleeps
    [Needed, RaskoToTavikLib.StateName] public string stateToGo = StateNames.NormalMovement;
    public bool skipTransition;                     // it is awake at once
    public bool changeRotation;
    public float rotationToGo;                      // degrees

    public override Type[] CompatibleTypes => ObjectsOr<Custom2DController>();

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
