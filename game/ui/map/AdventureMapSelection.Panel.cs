// The map shows the garden. It slides a little as players go from level to level, and fingers can push it along.
public partial class AdventureMapSelection
{
    const float MaxSearchDistance = 9999;

    public float worldOffset = 1280;                    // units from world to world
    public float scrollSpeed = 10;
    public float mobileScrollSpeed = 10;                // units for a swipe across the whole screen
    public float mobileScrollVelocityFactor, mobileScrollInteriaFactor = 0.5f, mobileScrollStopIntertiaVelocity = 0.01f;
    public float timetoBeginScroll = 0.05f;             // real seconds after which a touch pushes the map instead of tapping it
    public bool mobileScrollClampToUnlockLevel = true;  // stops at the last open place

    float targetOffset;
    Vector2 mobileCameraTarget, mobileScrollInertiaVelocity;
    bool hasBeginTouchMovement, underIntertia;
    float touchTimer;

    void FollowFinger()
    {
        if (mapDescriptionOpen || disableUpdate || !canChangeLevel || displayMode != MenuMode.HorizontalPanel || currentlyLoadingLevel || CameraHolder == null) return;
        bool isPushed = IsTouched && Follow(Input.Touches[0]), isScrolling = ApplyInertia() || isPushed;
        if (IsTouched || underIntertia) CameraHolder.LocalPosition = mobileCameraTarget.WithZ(0);
        ClampCameraPosition();
        if (isScrolling)
        {
            var (world, level) = GetClosestWorldOfOffset(CameraHolder.LocalPosition.X);
            Selection.Select(allWorldInfos[world].allLevelsInfos[level].holder);
        }
        else if ((!IsTouched || Input.Touches[0].Phase is TouchPhase.Stationary or TouchPhase.Began or TouchPhase.Ended) && !underIntertia && !hasBeginTouchMovement)
        {
            ScrollToSelectedWorld();
            UpdatePanelPostion();
        }
        if (!IsTouched) hasBeginTouchMovement = false;
    }

    // Returns whether the finger pushes the map in this frame.
    bool Follow(Touch finger)
    {
        float share = finger.Movement.X / Screen.Width;
        switch (finger.Phase)
        {
            case TouchPhase.Moved:
                mobileCameraTarget.X -= share * mobileScrollSpeed;
                touchTimer += Clock.UnscaledDelta;
                return hasBeginTouchMovement |= touchTimer > timetoBeginScroll;
            case TouchPhase.Began:
                mobileCameraTarget = CameraHolder.LocalPosition.Flat();
                (underIntertia, touchTimer) = (false, 0);
                break;
            case TouchPhase.Stationary:
                mobileCameraTarget = CameraHolder.LocalPosition.Flat();
                break;
            case TouchPhase.Ended when touchTimer > timetoBeginScroll:
                mobileScrollInertiaVelocity = new(-mobileScrollVelocityFactor * share, 0);
                (underIntertia, hasBeginTouchMovement) = (true, false);
                break;
            case TouchPhase.Cancelled:
                hasBeginTouchMovement = false;
                break;
        }
        return false;
    }

    bool ApplyInertia()
    {
        underIntertia &= mobileScrollInertiaVelocity.LengthSquared() > mobileScrollStopIntertiaVelocity;
        if (!underIntertia) return false;
        mobileScrollInertiaVelocity = Blend(mobileScrollInertiaVelocity, Vector2.Zero, mobileScrollInteriaFactor * Clock.UnscaledDelta);
        mobileCameraTarget += mobileScrollInertiaVelocity;
        return true;
    }

    void UpdatePanelPostion()
    {
        var place = CameraHolder.LocalPosition;
        CameraHolder.LocalPosition = place with { X = Blend(place.X, targetOffset, scrollSpeed * Clock.UnscaledDelta), Z = 0 };
        ClampCameraPosition();
    }

    void ClampCameraPosition()
    {
        var (world, level) = mobileScrollClampToUnlockLevel ? GetLastLevelUnlocked() : (allWorldInfos.Length - 1, allWorldInfos[^1].levelsCamOffset.Length - 1);
        float first = allWorldInfos[0].levelsCamOffset[0], last = allWorldInfos[world].levelsCamOffset[level];
        CameraHolder.LocalPosition = CameraHolder.LocalPosition with { X = Math.Clamp(CameraHolder.LocalPosition.X, first, MathF.Max(first, last)) };
    }

    public void ScrollToSelectedWorld() => targetOffset = allWorldInfos[selectedWorld].levelsCamOffset[selectedLevel];
    public void ScrollToWorldPanel(int world) => targetOffset = worldOffset * -world;

    /// Returns the place whose camera offset is nearest to `x`.
    public (int world, int level) GetClosestWorldOfOffset(float x)
    {
        var (closest, least) = ((0, 0), MaxSearchDistance);
        for (int world = 0; world < allWorldInfos.Length; world++)
            for (int level = 0; level < allWorldInfos[world].levelsCamOffset.Length; level++)
                if (MathF.Abs(allWorldInfos[world].levelsCamOffset[level] - x) is var distance && distance < least) (closest, least) = ((world, level), distance);
        return closest;
    }
}
