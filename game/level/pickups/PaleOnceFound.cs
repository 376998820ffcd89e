/// A key that was found in an earlier visit: whoever comes back for what is missing sees from afar that this isn't it.
public class PaleOnceFound : Behaviour
{
    [Needed] public CoinCollectible find;
    [Needed] public Renderer art;
    [Needed] public Material pale;
    public SceneObject[] shine = [];                // what draws the eye to one that is new

    public override void OnEnabled() => Run(Look());

    IEnumerator<Wait> Look()
    {
        while (!find.IsInit) yield return Wait.NextFrame;
        if (!SaveManager.GetSavedData().CollectibleSaveData.IsCollected(Find.Record(find.Index, find.ListedType))) yield break;
        art.SharedMaterial = pale;
        foreach (var each in shine) each.Active = false;
    }
}
