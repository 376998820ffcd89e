/// The lightning of a cloud that a hero rides on: it shows how far it is charged, and strikes around him.
public class CloudLightning : Behaviour, IFxReferences
{
    public Transform toScaleFeedBack;                           // grows with the charge
    public string toSpawn = "", toSpawnBig = "";                // effects
    public float minFeedBackScale, maxFeedBackScale = 1;
    public float timeToGoMax = 3;                               // seconds until it is fully charged
    public float ratioBig = 0.5f;                               // share of the full charge above which the lightning is a big one
    [AudioEvent] public string onGetOnCloudSound = "GPE_Cloud_Grab", onGetOutCloudSound = "GPE_Cloud_Exit";

    public List<string> FxReferences => [toSpawn, toSpawnBig];

    Transform Middle => toScaleFeedBack != null ? toScaleFeedBack.Parent : Transform;

    public void SetFeedBackScale(float ratio)
    {
        if (toScaleFeedBack == null) return;
        toScaleFeedBack.Object.Active = ratio > 0;
        toScaleFeedBack.LocalScale = new(Blend(minFeedBackScale, maxFeedBackScale, ratio));
    }

    /// The lightning stays with the cloud, and its hits count as the rider's.
    public virtual void SpawnLight(bool big) => FxSpawner.SpawnFx(big ? toSpawnBig : toSpawn, Middle.Position, light =>
    {
        if (this == null) return;
        SetFeedBackScale(0);
        var follower = light.GetOrAdd<FollowPosition>();
        (follower.followThis, follower.destroyOnDisable) = (Middle, true);
        if (!GetAbove<PlayerControllerCustom>().Is(out var rider)) return;
        foreach (var blow in light.GetAllBelow<HitCollider>(true)) (blow.attachedGameObject, blow.fightComp) = (rider.Object, rider.Fight);
    });

    public void OnGetOnCloud() => Audio.Fire(onGetOnCloudSound, Object);
    public void OnGetOutCloud() => Audio.Fire(onGetOutCloudSound, Object);
}
