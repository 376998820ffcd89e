// The cloud on which the hero flies. It comes from where it waits, turns towards him on its way, and picks him up once it is near enough.
public partial class PlayerState_FlyMode
{
    const float OffScreenSpeedFactor = 10;                      // how many times faster the cloud comes while it is off screen

    public SceneObject objectFollowingPlayerPrefab;
    public float maxDistMakeObjectSon = 1;                      // units from the hero at which the cloud picks him up
    public float followObjectSpeed = 150;                       // units a second
    public float followRotationObjectSpeed = 5;                 // how quickly the cloud turns towards the hero while it comes; also how many degrees a second the hero turns meanwhile
    public bool onlyFlyIfObjectAttached;                        // the hero stays on foot until the cloud has come
    public float maxYSpeedRatioBeforeObjectAttached = 0.1f;
    public float lightningAttackCooldown = 0.3f;                // seconds

    PlaySoundAndChangeVolume sound;
    bool objectAttached, instantTpFollowingObject;
    float currentCloudFeedbackScale, currentCloudCD;            // how far the lightning is charged; seconds until it can be charged again

    public SceneObject objectFollowingPlayerInstance { get; set; }      // the cloud, even while it waits for the hero
    public CloudLightning cloudLightningInstance { get; set; }

    bool IsCloudWaiting => objectFollowingPlayerInstance.Is(out var cloud) && cloud.Transform.Parent == null;

    Vector2 ToHero => (controller.Transform.Position - objectFollowingPlayerInstance.Transform.Position).Flat();

    void CallCloud()
    {
        objectAttached = false;
        if (objectFollowingPlayerInstance.Is(out var cloud)) cloud.Transform.SetParent(null);
        else MakeCloud(controller.Transform.Position, controller.Transform.Rotation);
        if (sound != null)
        {
            sound.toCheckSpeed = controller.RigidB2D;
            sound.Play(false);
        }
        if (instantTpFollowingObject) AttachCloud();
        ResetLightningCharge();
    }

    void MakeCloud(Vector3 place, Quaternion turn)
    {
        (cloudLightningInstance, sound) = (null, null);
        if (objectFollowingPlayerPrefab == null) return;
        objectFollowingPlayerInstance = EngineObject.Copy(objectFollowingPlayerPrefab, place, turn);
        cloudLightningInstance = objectFollowingPlayerInstance.GetBelow<CloudLightning>(true);
        sound = objectFollowingPlayerInstance.GetBelow<PlaySoundAndChangeVolume>(true);
    }

    /// Puts the cloud at this place, where it waits until the hero calls it.
    public void PutCloudAt(Vector2 place) => MakeCloud(place.WithZ(controller.Transform.Position.Z), Quaternion.Identity);

    void AttachCloud()
    {
        if (!objectFollowingPlayerInstance.Is(out var cloud)) return;
        if (cloudLightningInstance != null) cloudLightningInstance.OnGetOnCloud();
        cloud.Transform.SetParent(controller.Transform);
        (cloud.Transform.LocalPosition, cloud.Transform.LocalRotation, cloud.Transform.LocalScale) = (Vector3.Zero, Quaternion.Identity, Vector3.One);
        if (!controller.IsAnimatorStateWithTagActive("Attack")) controller.AnimatorPlay("FlyMode");
        Show("FlyMode", true);
        if (controller.AnimationEventHandler.Is(out var events)) events.DialogSound("PC_VO_Cloud_In");
        objectAttached = true;
        if (onlyFlyIfObjectAttached) TakeOff();
    }

    void LeaveCloud()
    {
        controller.AnimatorCrossFade("Idle", LandingFadeTime);
        controller.ResetAvailableAirDash();
        controller.ResetGravityInertia();
        Show("FlyMode", false);
        if (objectFollowingPlayerInstance.Is(out var cloud)) cloud.Transform.SetParent(null);
        if (cloudLightningInstance != null) cloudLightningInstance.OnGetOutCloud();
    }

    void PullCloudNearer()
    {
        if (!IsCloudWaiting) return;
        var way = ToHero;
        float left = way.Length();
        if (left < maxDistMakeObjectSon) return;
        var cloud = objectFollowingPlayerInstance.Transform;
        float speed = PlayerCamera.IsInCamera(cloud.Position) ? followObjectSpeed : followObjectSpeed * OffScreenSpeedFactor;
        cloud.Position += (Unit(way) * float.Min(speed * Clock.Delta, left)).WithZ(0);
    }

    void AttachCloudWhenNear()
    {
        if (objectFollowingPlayerInstance == null) MakeCloud(controller.Transform.Position, controller.Transform.Rotation);
        if (!IsCloudWaiting) return;
        var way = ToHero;
        if (way.Length() < maxDistMakeObjectSon)
        {
            AttachCloud();
            return;
        }
        float angle = Angles.Wrap(Angles.OfDirection(way)), most = followRotationObjectSpeed * Clock.Step;
        if (angle == 0) return;
        var cloud = objectFollowingPlayerInstance.Transform;
        cloud.Rotation = Quaternion.Lerp(cloud.Rotation, Angles.PlaneRotation(angle), most);
        float wanted = way.X < 0 ? angle - 180 : angle;
        controller.SetRotation(controller.RigidB2D.Angle + Math.Clamp(Angles.ShortestTurn(controller.RigidB2D.Angle, wanted), -most, most));
    }

    // ---- the cloud's lightning: holding the button charges it

    void UpdateLightning()
    {
        if (!objectAttached || cloudLightningInstance == null) return;
        if (IsPressed(InputType.heavyAttackHold))
        {
            if (currentCloudCD <= 0) ShowLightningCharge(currentCloudFeedbackScale + Clock.Delta / cloudLightningInstance.timeToGoMax);
        }
        else if (currentCloudFeedbackScale > 0)
        {
            cloudLightningInstance.SpawnLight(currentCloudFeedbackScale > cloudLightningInstance.ratioBig);
            (currentCloudCD, currentCloudFeedbackScale) = (lightningAttackCooldown, 0);
        }
        if (currentCloudCD > 0) currentCloudCD -= Clock.Delta;
    }

    void ResetLightningCharge()
    {
        if (cloudLightningInstance != null) ShowLightningCharge(0);
        currentCloudFeedbackScale = 0;
    }

    void ShowLightningCharge(float charge) => cloudLightningInstance.SetFeedBackScale(currentCloudFeedbackScale = charge);
}
