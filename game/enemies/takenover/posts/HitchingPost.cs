/// Shows players where to get off: near it, riders see the button to press.
public class HitchingPost : Behaviour
{
    const float StoreyHeight = 40;                              // units up or down beyond which riders are on another floor

    public float reach = 9;                                     // units to either side
    public SceneObject sign;                                    // where the button shows

    PromptGlyph button;

    public override void OnStart() => button = PromptGlyph.CreateAt(sign);

    public override void OnFrame()
    {
        if (FindRider().Is(out var rider)) button?.Show(rider, ActionId.Grab, false, default);
        else button?.Hide();
    }

    Custom2DController FindRider()
    {
        Custom2DController nearest = null;
        float nearestAt = reach;
        foreach (var hero in PlayerNetSpawner.SpawnedPlayers)
        {
            if (hero == null || !hero.isControlled || PlayerNetSpawner.IsFriend(hero)) continue;
            float away = DistanceTo(hero);
            if (away < nearestAt) (nearest, nearestAt) = (hero, away);
        }
        return nearest;
    }

    float DistanceTo(Custom2DController hero) =>
        MathF.Abs(hero.GetPosition().Y - Transform.Position.Y) >= StoreyHeight ? float.MaxValue : MathF.Abs(hero.GetPosition().X - Transform.Position.X);

    /// Whether the rider is near a post, where a sign already shows the button for getting off.
    public static bool IsAnyNear(Custom2DController rider)
    {
        foreach (var post in Scenes.FindAll<HitchingPost>())
            if (post.DistanceTo(rider) < post.reach) return true;
        return false;
    }
}
