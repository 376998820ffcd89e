/// How much each thing and hero of a level is worth to heroes who gather. Level scripts say so, and all is forgotten with the level.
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
