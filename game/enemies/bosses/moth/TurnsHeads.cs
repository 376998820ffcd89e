/// When the boss begins to bow, heroes under his wings turn to him: nobody sees there which way a hero faces, and his blows would miss.
public class TurnsHeads : Behaviour
{
    public float reach = 12;                                    // units to either side, as far as his wings hang down

    HandsBowAlong he;
    bool wasBowing;

    public override void OnWake() => he = Get<HandsBowAlong>();

    public override void OnFrame()
    {
        bool isBowing = he.IsBowing();
        if (isBowing && !wasBowing) TurnAll();
        wasBowing = isBowing;
    }

    // Like a short push of the stick, so that a real push still has the last word.
    void TurnAll()
    {
        float place = Transform.Position.X;
        foreach (var hero in PlayerNetSpawner.PlayedHeroes)
            if (hero is PlayerControllerCustom own && own.Object.ActiveInHierarchy && place - own.GetPosition().X is var way && MathF.Abs(way) < reach) own.NotePush(Sign(way));
    }
}
