/// Makes a key pale if it was found in an earlier visit. Players who come back for a missing key see from afar that it isn't this one.
public class PaleOnceFound : Behaviour
{
    [Needed] public CoinCollectible pickup;
    [Needed] public Renderer art;
    [Needed] public Material pale;
    public SceneObject[] sparkles = [];             // effects that attract attention to a new key

    public override void OnEnabled() => Run(TurnPaleIfFound());

    IEnumerator<Wait> TurnPaleIfFound()
    {
        while (!pickup.IsInit) yield return Wait.NextFrame;
        if (!SaveManager.GetSavedData().CollectibleSaveData.IsCollected(CollectedPickup.FindRecord(pickup.Index, pickup.RecordType))) yield break;
        art.SharedMaterial = pale;
        foreach (var each in sparkles) each.Active = false;
    }
}
