using static Brondelix.Content.Wiring;

namespace Brondelix.Content;

/// What is told: a cutscene that waits for those who talk.
public sealed class Cinema() : Yard("Cinema")
{
    protected override Action[] Stations => [Supper];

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
}
