// The small bar over an enemy: it shows when life changes, a pale trail tells how much went, and then it fades.
public partial class HealthManager
{
    const int TrailChild = 2, FillChild = 3;
    const float BarHeight = 2.5f;               // units over the head
    const float BarSpeed = 4;                   // units a second at which it follows a head that ducks or rises
    const float TrailTime = 1;                  // seconds until the trail has caught up
    const float LastDrop = 0.125f;              // of the tube: it shows as long as he lives

    public bool lifeBar = true;

    SceneObject currentLifeBar;
    Renderer currentLifeBarRend;                // tells how tall the character is
    CanvasGroup lifeBarCanvasGroup;
    FollowPosition barFollower;
    float nextHideBar, nextChangeLifeBarScale;  // seconds
    float initialScaleLife;                     // of the trail at the last change

    Transform Trail => currentLifeBar.Transform.Child(TrailChild);
    Transform Fill => currentLifeBar.Transform.Child(FillChild);

    // From the top of the picture, not from its size: a flyer hangs below its place. Where things fall up, the head is at the bottom.
    float HeightOfBar
    {
        get
        {
            float up = Footing.Up.Y < 0 ? -1 : 1;
            if (currentLifeBarRend == null) return up * BarHeight;
            var picture = currentLifeBarRend.Bounds;
            return up * (BarHeight + MathF.Max(0, up * ((up > 0 ? picture.Max.Y : picture.Min.Y) - controller.Transform.Position.Y)));
        }
    }

    public void SpawLifeBarIcon()
    {
        if (!lifeBar)
        {
            if (currentLifeBar != null) PrefabPool.Release(currentLifeBar);
            (currentLifeBar, lifeBarCanvasGroup) = (null, null);
            return;
        }
        if (controller == null || IsOfHero || currentLifeBar != null || !PlayerUI.enemiesLifeBarPrefab.Is(out var template)) return;
        Bind(Copy(template));
        currentLifeBar.Transform.SetParent(controller.Transform);
        if (controller.graphics != null) currentLifeBarRend = controller.graphics.GetBelow<Renderer>();
        UpdateLifeBarPosition();
        HideLifeBarInstant();
        Trail.LocalScale = Fill.LocalScale = Vector3.One;
    }

    /// A hero has a bar of his own where the HUD is hidden.
    public void InitPlayerLifebarCanvas(SceneObject bar)
    {
        if (bar != null) Bind(bar);
    }

    public void UnassignedPlayerLifeBar()
    {
        SetBarAlpha(1);
        (currentLifeBar, lifeBarCanvasGroup) = (null, null);
    }

    public void HideLifeBarInstant()
    {
        nextHideBar = 0;
        SetBarAlpha(0);
    }

    void Bind(SceneObject bar) => (currentLifeBar, lifeBarCanvasGroup, barFollower) = (bar, bar.Get<CanvasGroup>(), bar.Get<FollowPosition>());

    void ShowLifeOnBar()
    {
        float ratio = CurrentLifeRatio;
        if (currentLifeBar == null) return;
        if (ratio == 1)
        {
            (Trail.LocalScale, Fill.LocalScale, nextChangeLifeBarScale) = (Vector3.One, Vector3.One, 0);       // the next trail begins here
            return;
        }
        SetLength(Fill, ratio > 0 ? Math.Clamp(ratio, LastDrop, 1) : 0);
        (nextChangeLifeBarScale, initialScaleLife) = (TrailTime, Trail.LocalScale.X);
        UpdateLifeBarPosition();
        nextHideBar = ratio > 0 ? GlobalGameParam.singleton.lifeBarRemainTime : 0;
        SetBarAlpha(ratio > 0 ? 1 : 0);
    }

    public void UpdateLifeBarPosition()
    {
        if (currentLifeBar == null || controller == null) return;
        currentLifeBar.Transform.LocalPosition = Vector3.Zero;
        RaskoToTavikLib.RaskoToTavikGameObject.RecursiveLink(currentLifeBar.Transform, controller, new(0, HeightOfBar, 0));
    }

    public void UpdateLifeBar()
    {
        if (currentLifeBar == null) return;
        float fadeTime = GlobalGameParam.singleton.lifeBarFadeOutTime;
        if (nextHideBar > 0)
        {
            nextHideBar -= Clock.Delta;
            SetBarAlpha(Left(nextHideBar, fadeTime));
            if (barFollower != null && currentLifeBarRend != null) FollowHead(ref barFollower.globalOffset.Y);
        }
        if (nextChangeLifeBarScale > 0)
        {
            nextChangeLifeBarScale -= Clock.Delta;
            SetLength(Trail, Blend(Fill.LocalScale.X, initialScaleLife, Left(nextChangeLifeBarScale, fadeTime)));
        }
    }

    // But not through the body when up has become down.
    void FollowHead(ref float height)
    {
        float wanted = HeightOfBar;
        height = height * wanted > 0 ? Approach(height, wanted, BarSpeed * Clock.Delta) : wanted;
    }

    // 1 until the last seconds of a countdown, then down to 0.
    static float Left(float countdown, float lastSeconds) => countdown <= 0 ? 0 : float.Min(countdown / lastSeconds, 1);

    static void SetLength(Transform bar, float share) => bar.LocalScale = bar.LocalScale with { X = share };

    void SetBarAlpha(float alpha)
    {
        if (lifeBarCanvasGroup != null) lifeBarCanvasGroup.alpha = alpha;
    }
}
