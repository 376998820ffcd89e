/// Comes first on the managers of a scene. When the scene is opened by itself it does what the start of the game would have done;
/// in the real game others are there already, and these never wake.
public class OpenedAlone : Behaviour
{
    public override void OnWake()
    {
        if (ScenesLoader.singleton != null) Object.Active = false;
        else if (GlobalParam.GlobalGameParam == null)
        {
            GlobalParam.LoadAll();
            AnimToHashCode.Init();
            foreach (var effect in GlobalParam.FxList.fxDictionary.Values) effect.template = effect.bundle.Prefab;      // or the first of each comes late
        }
    }
}
