// Moves along the wall of playbills, page by page or with a finger.
public partial class ScrollViewerUI
{
    const float Pushed = 0.5f;              // share of the stick's full tilt that counts as a push
    const float StepTime = 0.25f;           // real seconds from one page to the next while a stick is held
    const float Trembling = 15;             // units that a finger may move and still tap a lock instead of dragging the pages
    const float SpeedMemory = 0.07f;        // real seconds over which a finger's speed is averaged: in a single frame, a touch screen may report no movement, or twice as much

    public Transform scrollRoot;            // moves sideways with all pages
    public float worldOffset = 1280;        // units from page to page
    public float scrollSpeed = 10;          // the higher, the faster the pages glide to their target
    public float soundStopValue = 5;        // units from the page at which it counts as reached
    public float mobileScrollVelocityFactor = 1, mobileScrollInertiaTime = 0.4f;        // speed of the pages after a swipe, as a multiple of the finger's speed; real seconds until they stop
    public float timeWithoutScrollToTriggerMagnet = 0.15f;      // real seconds that the wall must be still after a swipe, before the nearest page moves to the middle
    public LocalizedText currentLevelName;
    public float currentLevelNameFadeDuration = 0.3f;
    public Animator engraveAnimator;        // an ornament shown instead of a locked page's name
    public string engraveOpenAnimatorParam = "Open";

    int currentArtworkIndex;
    float targetOffset, nextStepAt, throwSpeed, thrownFor, stillFor;
    float fingerWay, recentWay, recentTime; // units moved since the finger came; units and real seconds, in which recent frames count most
    bool isDragged, swapSoundLaunch;
    Routine levelNameFadeCoroutine;

    ScrollArtworkPageUI Current => instantiatedPages[currentArtworkIndex];
    float OffsetOfLastPage => -worldOffset * (instantiatedPages.Count - 1);

    void SelectUnlockScroll()
    {
        currentArtworkIndex = Math.Max(0, instantiatedPages.FindIndex(page => page.artworkName == scrollToUnlock));
        targetOffset = -worldOffset * currentArtworkIndex;
        scrollRoot.LocalPosition = new(targetOffset, 0, 0);
        ShowCurrent();
    }

    public override void OnFrame()
    {
        if (!menuDisable && Modal.Top == null) HandleInputs();
        Glide();
    }

    void HandleInputs()
    {
        if (firstUnlockDisplayed)
        {
            if (Input.AnyPressed(ActionId.MenuValidate) || Input.AnyPressed(ActionId.MenuCancel) || Input.Mouse.Pressed(MouseElement.LeftButton) || Input.Touches.Count > 0) CloseNote();
        }
        else if (Input.AnyPressed(ActionId.MenuCancel)) CancelButtonDown();
        else if (OpenMenuFrom == MenuSource.UnlockScroll)
        {
            if (Input.AnyPressed(ActionId.MenuValidate)) TriggerEndUnlockScroll();
        }
        else
        {
            FollowStick();
            FollowFinger();
        }
    }

    public void CloseNote()
    {
        if (!firstUnlockDisplayed) return;
        Input.ConsumePresses();
        firstUnlockDisplayed = firstUnlockMessageRef.Active = false;
        ShowCurrent();
    }

    void FollowStick()
    {
        float way = 0;
        foreach (var player in Input.Players)
            if (MenuInput.MenuAxis(player, ActionId.Move_Horizontal) is var axis && MathF.Abs(axis) > Pushed) way = axis;
        if (way == 0) nextStepAt = 0;
        else if (Clock.UnscaledNow >= nextStepAt)
        {
            nextStepAt = Clock.UnscaledNow + StepTime;
            if (way > 0) MoveRight();
            else MoveLeft();
        }
    }

    public void MoveRight() => GoTo(currentArtworkIndex + 1);
    public void MoveLeft() => GoTo(currentArtworkIndex - 1);

    void GoTo(int index)
    {
        if (index == currentArtworkIndex || (uint)index >= instantiatedPages.Count) return;
        currentArtworkIndex = index;
        targetOffset = -worldOffset * index;
        ShowCurrent();
        Audio.Fire(generalSwapSoundEvent, Object);
        swapSoundLaunch = !Current.IsUnlocked;
        if (swapSoundLaunch) Audio.Fire(lockStartSoundEvent, Object);
    }

    // A drag moves the row of pages. After a swipe, the row glides on, and then the nearest page comes to the middle.
    void FollowFinger()
    {
        if (Input.Touches is [var finger, ..])
        {
            if (finger.Phase == TouchPhase.Began) fingerWay = recentWay = recentTime = throwSpeed = 0;
            else Drag(finger.Movement.X / Screen.Width * worldOffset);
            (thrownFor, stillFor) = (0, 0);
        }
        else if (isDragged && thrownFor < mobileScrollInertiaTime)
        {
            thrownFor += Clock.UnscaledDelta;
            targetOffset += throwSpeed * (1 - Math.Min(1, thrownFor / mobileScrollInertiaTime)) * Clock.UnscaledDelta;
        }
        else if (isDragged && (stillFor += Clock.UnscaledDelta) >= timeWithoutScrollToTriggerMagnet)
        {
            isDragged = false;
            int nearest = Math.Clamp((int)MathF.Round(-targetOffset / worldOffset), 0, instantiatedPages.Count - 1);
            targetOffset = -worldOffset * nearest;
            GoTo(nearest);
        }
        targetOffset = Math.Clamp(targetOffset, OffsetOfLastPage, 0);
        Current.areLocksUsable = !isDragged;
    }

    void Drag(float moved)
    {
        fingerWay += moved;
        isDragged |= MathF.Abs(fingerWay) > Trembling;
        if (isDragged) targetOffset += moved;
        float kept = MathF.Exp(-Clock.UnscaledDelta / SpeedMemory);
        (recentWay, recentTime) = (recentWay * kept + moved, recentTime * kept + Clock.UnscaledDelta);
        if (recentTime > 0) throwSpeed = recentWay / recentTime * mobileScrollVelocityFactor;
    }

    void Glide()
    {
        float x = Blend(scrollRoot.LocalPosition.X, targetOffset, scrollSpeed * Clock.UnscaledDelta);
        scrollRoot.LocalPosition = new(x, 0, 0);
        if (!swapSoundLaunch || MathF.Abs(targetOffset - x) >= soundStopValue) return;
        swapSoundLaunch = false;
        Audio.Fire(lockStopSoundEvent, Object);
    }

    /// Updates name, arrows and locks for the page in the middle. Only its locks can be used.
    public void ShowCurrent()
    {
        if (instantiatedPages.Count == 0) return;       // a level without playbills has no page
        bool walks = OpenMenuFrom != MenuSource.UnlockScroll;
        (leftArrowRef.Active, rightArrowRef.Active) = (walks && currentArtworkIndex > 0, walks && currentArtworkIndex < instantiatedPages.Count - 1);
        foreach (var page in instantiatedPages) page.areLocksUsable = page == Current && !firstUnlockDisplayed;
        currentLevelName.Term = Current.levelName;
        engraveAnimator.SetBool(engraveOpenAnimatorParam, !Current.IsUnlocked);
        levelNameFadeCoroutine.Stop();
        var name = currentLevelName.Object.GetAbove<CanvasGroup>();
        levelNameFadeCoroutine = Run(TavikAnimation.FadeAlpha(name, name.alpha, Current.IsUnlocked ? 1 : 0, currentLevelNameFadeDuration, realTime: true));
        Selection.Clear();
        if (!firstUnlockDisplayed) Current.SelectFirstLock();
    }
}
