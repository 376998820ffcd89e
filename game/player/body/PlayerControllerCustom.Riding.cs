// When a hero steers an enemy, the marker and the life bar move from the hero to the enemy, and back afterwards.
public partial class PlayerControllerCustom
{
    const float OverHeadFactor = 1.75f;                         // height of the marker, as a multiple of the height of the enemy's middle
    const float LifeBarHeightFactor = 0.9f;

    public void MoveMarkersTo(Custom2DController body)
    {
        var over = (body.VisualCenterOffset * OverHeadFactor).WithZ(0);
        if (ArrowIcon.Is(out var marker))
        {
            AttachMark(body.ArrowIcon = marker, body.Transform, over);
            body.CheckArrowIcon();
        }
        if (LifeBar.Is(out var bar) && body.graphics != null) AttachMark(body.LifeBar = bar, body.graphics.Transform, LifeBarHeightFactor * over);
        FollowWithCamera(this, body);
    }

    public void TakeMarkersBackFrom(Custom2DController body)
    {
        if (body.arrowIcon.Is(out var marker))
        {
            AttachMark(ArrowIcon = marker, Transform, TeamIconOffset);
            CheckArrowIcon();
        }
        if (body.lifeBar.Is(out var bar)) AttachMark(LifeBar = bar, graphics.Transform, lifeBarIconOffset);
        body.arrowIcon = body.lifeBar = null;
        FollowWithCamera(body, this);
    }
}
