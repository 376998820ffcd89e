namespace ScriptActions;

/// Puts an enemy to sleep where it stands.
public class SetEnemyWaiting : ScriptAction
{
    [Needed] public ScriptVariable<SceneObject> target = new();
    public int animationIndex;                                  // number of the pose in which it sleeps
    public bool flipCharacter;
    public bool changeRotation;
    public float rotationToGo;                                  // degrees

    Routine lyingDown;

    // Without an enemy to put to sleep, the script waits for ever.
    public override void OnEnter()
    {
        RunsEachFrame = target.value.Is(out var foe) && foe.GetAbove<Custom2DController>().Is(out var enemy)
            && (lyingDown = EnemySleep.Begin(enemy, animationIndex, flipCharacter, changeRotation ? rotationToGo : null)).IsRunning;
    }

    public override void OnFrame()
    {
        if (!lyingDown.IsRunning) Finish();
    }
}
