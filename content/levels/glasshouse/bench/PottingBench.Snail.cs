using Brondelix.Content.Puppets;

namespace Brondelix.Content;

// The snail travels with a suitcase, and always arrives before the heroes.
public sealed partial class PottingBench
{
    void Snail()
    {
        PutTraveller(74, TopStorey + Belt.Height, "Walk");
        Dialogs.At(Dialogs.Luggage, 60, TopStorey);
        PutTraveller(204, TopStorey, "Idle");

        // The snail drops in beside the lever, amazed, and shoots past.
        var passing = Traveller("Walk");
        passing.Transform.Find("Body").Object.Off();
        var shooting = new ObjectClip("On", 2.6f).Switch("Body", (0, true), (2.5f, false))
            .Place("Body", (0, 0, 44), (0.7f, 0, 0), (0.8f, 0, 0.8f), (0.9f, 0, 0), (1.1f, -4, 0), (2.6f, -130, 0))
            .Turn("Body", (0, 30), (0.7f, 0), (1.1f, 0), (1.3f, -12), (2.6f, -12));
        Put(passing.WithOnOffClips(shooting, "", new ObjectClip("Off", 0), "").Object, 394, MiddleStorey);
        var drops = Scenes.FindAll<ClipActivable>(true).Last(each => each.Name == passing.Name);
        When(BeltsRunLeft).Then(drops, stays: true);

        // The snail sits on her suitcase in front of the exit.
        Dialogs.At(Dialogs.SnailArrivedFirst, 438, 0);
        PutTraveller(453, 3.9f, "Idle", sits: true);
    }

    static SceneObject Traveller(string motion, bool sits = false) => Template("Traveller").Child("Body", body => body
        .Child("Snail", o => o.At(0, 0, 0.6f).Scaled(-0.9f, 0.9f).Shows("Snail", motion))
        .Child("Suitcase", o => o.At(sits ? 0 : -5.4f, sits ? -3.9f : 0, 0.5f).Drawn("bench/things/suitcase")));

    static void PutTraveller(float x, float y, string motion, bool sits = false) => Put(Traveller(motion, sits), x, y);
}
