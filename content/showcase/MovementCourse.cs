/*
 * Builds the whole course in one pass and then wires up what follows it. Walk and the station
 * methods fill the inherited stations list through Station, and SetUpCourse reads that list for
 * the heroes' start, the Course component and the places to visit. So SetUpCourse has to run last:
 * with an empty list, stations[0] would throw.
 */
namespace Brondelix.Content;

/// A long walk past everything that a moving body must cope with: slopes, ledges, platforms, ice, wind, presses, a second ground and a world upside down.
public sealed partial class MovementCourse() : Showground("Test_Body")
{
    protected override void Make()
    {
        Managers.Make();
        Background(Length);
        Walk();
        // The order here is the order of the tour, since each call appends to stations. Slopes
        // must stay first for heroes to begin at x = 0.
        foreach (var station in new[] { Slopes, Steps, Shelves, Machines, Ice, Slide, Breeze, Press, SecondGround, UpsideDown, Exceptions }) station();
        SetUpCourse();
    }

    void SetUpCourse()
    {
        Heroes.Start(stations[0].place, [.. stations.Select(each => each.place)]);
        var course = Place("Course").With<Course>(c => (c.stations, c.names) =
            ([.. stations.Select(each => World(each.place))], [.. stations.Select(each => each.name)])).Get<Course>();
        LevelCamera.Place(0, LevelCamera.HeightOverHeroes, "Orchard", (-50, 0), (Length, 0));
        Place("Panel").With<Canvas>().With<CanvasScaler>().With<HeroStatePanel>(p => p.course = course).Child("Tag", tag => tag
            .With<CanvasRect>(r => r.AnchorAt(0, 1, new(20, -16)).Size = new(400, 300))
            .With<Image>(image => (image.sprite, image.kind) = (Drawings.Art("hud/tag"), ImageKind.Sliced))
            .Child("Text", o => o
                .With<CanvasRect>(r => (r.FillParent().OffsetMin, r.OffsetMax) = (new(66, 20), new(-20, -26)))
                .With<Text>(t =>
                {
                    (t.size, t.color) = (16, Color.Hex("#573a6b"));
                    (t.outlineWidth, t.side) = (0, TextAlignment.Left);
                })));
        // The label is looked up only now, because the text below the panel does not exist yet
        // while the panel's own settings are applied above.
        var panel = Scenes.FindFirst<HeroStatePanel>();
        panel.label = panel.GetBelow<Text>(true);
    }
}
