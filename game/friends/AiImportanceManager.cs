/// How much each thing and each hero is worth to computer-controlled heroes that gather bonuses. Level scripts can set it, and the next level begins afresh.
public class AiImportanceManager : SingletonNoEdit<AiImportanceManager>
{
    readonly Dictionary<SceneObject, float> importances = new();

    public override void OnStart() => EventManager.AddListener(CustomMessage.AllScenesLoaded, Clear);
    public override void OnDestroyed() => EventManager.RemoveListener(CustomMessage.AllScenesLoaded, Clear);

    public void AddImportance(SceneObject objectToAdd, float importance)
    {
        if (objectToAdd != null) importances[objectToAdd] = importance;
    }

    public float GetImportance(SceneObject objectToGet) => objectToGet != null ? importances.GetValueOrDefault(objectToGet, 1) : 1;

    public void Clear(object param) => importances.Clear();
}
