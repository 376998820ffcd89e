using static Brondelix.Content.Wiring;

namespace Brondelix.Content;

/// What is told and shown: a cutscene that waits for those who talk, and a sheet between the trees on which a film runs.
public sealed class Cinema() : Yard("Cinema")
{
    protected override Action[] Stations => [Supper, Sheet];

    void Supper()
    {
        float x = Station(120, "Cutscene", "step on the plate");
        var borrak = things.Living("Borrak", "Idle", X(x + 45), Y(0));
        var light = back.Put("things/glow", X(x + 78), Y(10), 1.6f).Off();
        back.Put("things/lantern", X(x + 78), Y(14), 0.6f);
        var gate = Solid("Gate", x + 92, 6, 2, 12);
        Shown(gate, "things/gate", x + 92, 0);

        var story = new Storyboard("Supper", 7);
        story.At(0).Look(World(x + 45, 11), 72).Play(borrak, "Idle");
        story.At(1.5f).Say(Dialogs.Soup);
        story.At(2).Play(borrak, "Run");
        story.At(2, 4).Move(borrak, World(x + 74, 0), Ease.Linear).Look(World(x + 72, 11), 72);
        story.At(4).Play(borrak, "Idle").Show(light).Sound("Bluebell_Ring");
        story.At(5, 6.5f).Push(gate, new(0, 30)).Sound("Rope_Creak");
        When(Plate(x + 15)).Then(story.Told());
    }

    void Sheet()
    {
        const float width = 48, height = 27, above = 7;
        float x = Station(90, "Film", "step on the plate") + 45;
        var middle = World(x, above + height / 2);
        Sheet("Sheet", middle, width, height).Get<MeshRenderer>().color = Color.Hex("#d8c4b8");
        foreach (float side in new[] { -0.5f, 0.5f }) back.Band("things/rope", $"M{X(x + side * width)} {Y(70)}V{Y(above)}", 0.3f);
        Lantern(x - 30, 20);
        Lantern(x + 30, 20);
        var film = Sheet("Film", middle, width - 2, height - 1.125f);
        film.Transform.LocalPosition -= new Vector3(0, 0, 0.01f);
        film.With<AudioSource>(s => s.everywhere = false).With<FilmPlayer>(p => (p.film, p.playsAtOnce) = (Films.Called("play"), true));
        When(Plate(x - 14)).Then(film.Switched());
    }

    static SceneObject Sheet(string name, Vector2 middle, float width, float height)
    {
        var mesh = new Mesh { Name = name };
        mesh.SetQuad(0, Rect.Around(default, new(width, height)), new(0, 0, 1, 1), Color.White);
        mesh.FitBounds();
        return Place(name, middle.X, middle.Y, 0.8f).With<MeshRenderer>(m => (m.SharedMesh, m.SharedMaterial) = (mesh, new Material("Sprite") { Name = name }));
    }
}
