// The small life bar above an enemy: it appears when the life changes, a pale trail shows how much is gone, and then it fades.
public partial class HealthManager
{
    const int TrailChildIndex = 2, FillChildIndex = 3;
    const float BarGap = 2.5f;                  // units over the head
    const float BarSpeed = 4;                   // units a second at which it follows a head that ducks or rises
    const float TrailTime = 1;                  // seconds until the pale trail has shrunk to the life that is left
    const float MinShownLife = 0.125f;          // shortest fill, as a share of the bar: something must show as long as the character lives

    public bool lifeBar = true;

    SceneObject currentLifeBar;
    Renderer currentLifeBarRend;                // draws the character, not the bar; tells how high the bar must hang
    CanvasGroup lifeBarCanvasGroup;
    FollowPosition barFollower;
    float nextHideBar, nextChangeLifeBarScale;  // seconds until the bar is gone; seconds until the trail has caught up
    float initialScaleLife;                     // length of the trail when the life last changed, as a share of the bar

    Transform LifeBarTrail => currentLifeBar.Transform.Child(TrailChildIndex);
    Transform LifeBarFill => currentLifeBar.Transform.Child(FillChildIndex);

    // Measures from the top of the character's image. Flyers hang below their position: measured by their height, the bar would be too far above them.
    // Where things fall up, the head is at the bottom.
    float BarOffsetY
    {
        get
        {
            float up = Footing.Up.Y < 0 ? -1 : 1;
            if (currentLifeBarRend == null) return up * BarGap;
            var picture = currentLifeBarRend.Bounds;
            return up * (BarGap + MathF.Max(0, up * ((up > 0 ? picture.Max.Y : picture.Min.Y) - controller.Transform.Position.Y)));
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
        LifeBarTrail.LocalScale = LifeBarFill.LocalScale = Vector3.One;
    }

    /// Gives a hero a bar of his own, for when the HUD is hidden.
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
            (LifeBarTrail.LocalScale, LifeBarFill.LocalScale, nextChangeLifeBarScale) = (Vector3.One, Vector3.One, 0); // the next trail starts from a full bar
            return;
        }
        SetLength(LifeBarFill, ratio > 0 ? Math.Clamp(ratio, MinShownLife, 1) : 0);
        (nextChangeLifeBarScale, initialScaleLife) = (TrailTime, LifeBarTrail.LocalScale.X);
        UpdateLifeBarPosition();
        nextHideBar = ratio > 0 ? GlobalGameParam.singleton.lifeBarRemainTime : 0;
        SetBarAlpha(ratio > 0 ? 1 : 0);
    }

    public void UpdateLifeBarPosition()
    {
        if (currentLifeBar == null || controller == null) return;
        currentLifeBar.Transform.LocalPosition = Vector3.Zero;
        RaskoToTavikLib.RaskoToTavikGameObject.RecursiveLink(currentLifeBar.Transform, controller, new(0, BarOffsetY, 0));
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
            SetLength(LifeBarTrail, Blend(LifeBarFill.LocalScale.X, initialScaleLife, Left(nextChangeLifeBarScale, fadeTime)));
        }
    }

    // Moves the bar with the head. When gravity turns round, the bar jumps to the other side instead of passing through the body.
    void FollowHead(ref float height)
    {
        float wanted = BarOffsetY;
        height = height * wanted > 0 ? Approach(height, wanted, BarSpeed * Clock.Delta) : wanted;
    }

    // Returns 1 until the last seconds of a countdown, and then falls evenly to 0.
    static float Left(float countdown, float lastSeconds) => countdown <= 0 ? 0 : float.Min(countdown / lastSeconds, 1);

    static void SetLength(Transform bar, float share) => bar.LocalScale = bar.LocalScale with { X = share };

    void SetBarAlpha(float alpha)
    {
        if (lifeBarCanvasGroup != null) lifeBarCanvasGroup.alpha = alpha;
    }
}
