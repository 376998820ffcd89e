/// Makes a key pale if it was found in an earlier visit. Players who come back for a missing key see from afar that it isn't this one.
public class PaleOnceFound : Behaviour
{
    [Needed] public CoinCollectible find;
    [Needed] public Renderer art;
    [Needed] public Material pale;
    public SceneObject[] shine = [];                // effects that attract attention to a new key

    public override void OnEnabled() => Run(Look());

    IEnumerator<Wait> Look()
    {
        while (!find.IsInit) yield return Wait.NextFrame;
        if (!SaveManager.GetSavedData().CollectibleSaveData.IsCollected(Find.Record(find.Index, find.ListedType))) yield break;
        art.SharedMaterial = pale;
        foreach (var each in shine) each.Active = false;
    }
}
