using Tavik.UI;

namespace Brondelix.Content;

/// Who says what, and how a level starts a dialog: `Dialogs.At(Dialogs.Soup, 310, 12)`. The lines are in `DialogWords`.
/// A dialog has at most three lines and one joke, and never explains a button.
public sealed class Dialogs : ContentPart
{
    public const string Soup = "Soup", Beetles = "Beetles", Recipe = "Recipe", Coats = "Coats";
    public const string Upstairs = "Upstairs", Soaked = "Soaked";
    public const string Occupied = "Occupied", Peace = "Peace", Fan = "Fan";

    public const string Luggage = "Luggage", SnailArrivedFirst = "First";

    public const string Psst = "Psst";

    const string FaceBundle = "DialogFaces", PopUpFaceBundle = "PopUpFaces";
    public const float LineTime = 2.4f;                    // seconds for which a line stays after it has been typed out

    /// The speaker of each line.
    static readonly Dictionary<string, string[]> dialogs = new()
    {
        [Soup] = [Speakers.Quince, "Borrak", Speakers.Quince],
        [Beetles] = [Speakers.Quince],
        [Recipe] = [Speakers.Quince, "Pellwin"],
        [Occupied] = [Speakers.Mash],
        [Peace] = [Speakers.Mash],
        [Coats] = [Speakers.Worm, "Rasko", Speakers.Worm],
        [Luggage] = [Speakers.Snail, "Rasko"],
        [SnailArrivedFirst] = [Speakers.Snail],
        [Psst] = [Speakers.Worm, "Borrak"],
        [Upstairs] = [Speakers.Worm, "Pellwin"],
        [Soaked] = [Speakers.Worm],
        [Fan] = ["Yestin", "Pellwin", "Yestin"],
    };

    static readonly (string category, string name, string speaker)[] popUps =
        [("Test", "Test", "Pellwin"), ("Orchard", "Supper", Speakers.Quince), ("Orchard", "Hungry", "Borrak")];

    /// Plays a dialog once, when the first hero comes to this stretch of ground. Nobody has to stop for it.
    public static Switch At(string dialog, float x, float y, float width = 4) =>
        Wiring.When(Wiring.AnybodyIn(Hints.GroundZone("Dialog " + dialog, x, y, width))).Then(Play(dialog));

    /// A dialog for a switch or a script to start.
    public static DialogActivable Play(string dialog) =>
        Place("Dialog " + dialog).Add<DialogActivable>(a => (a.dialogName, a.duration) = (LinesOf(dialog), LineTime));

    public static string[] LinesOf(string dialog) => dialogs.TryGetValue(dialog, out var speakers) ? [.. speakers.Select((_, line) => NameOf(dialog, line))]
        : throw new ContentException($"There is no dialog \"{dialog}\"{Spelling.Hint(dialog, dialogs.Keys)}");

    public static IEnumerable<string> Lines => dialogs.Keys.SelectMany(LinesOf);

    static string NameOf(string dialog, int line) => dialog + (line + 1);

    public override void Add(Pack pack)
    {
        AddDialogs(pack);
        AddPopUps(pack);
    }

    static void AddDialogs(Pack pack)
    {
        var speakers = new Speakers(FaceBundle);
        DialogDataDirectory[] all =
            [.. dialogs.Select(each =>
                new DialogDataDirectory { Name = each.Key, dialogGroup = [.. each.Value.Select((speaker, line) => Line(NameOf(each.Key, line), speaker))] })];
        speakers.AddTo(pack);
        pack.AddResource(GlobalParam.DIALOG_LIST_NAME, new DialogList { AllDialogData = all });

        DialogData Line(string name, string speaker) => new()
        {
            Name = name,
            localizeId = "Dialogs/" + name,
            speakerId = "Speakers/" + speaker,
            audioEvent = Speakers.VoiceOf(speaker),
            portraitBundleName = FaceBundle,
            portraitSprite = speakers.FaceOf(speaker),
        };
    }

    static void AddPopUps(Pack pack)
    {
        var speakers = new Speakers(PopUpFaceBundle);
        PopUpDialogDataDirectory[] all =
            [.. popUps.GroupBy(each => each.category, each => Line(each.name, each.speaker))
                .Select(each => new PopUpDialogDataDirectory { Name = each.Key, dialogGroup = [.. each] })];
        speakers.AddTo(pack);
        pack.AddResource(GlobalParam.POPUP_DIALOG_LIST_NAME, new PopUpDialogList { AllDialogCategory = all });

        PopUpDialogData Line(string name, string speaker) =>
            new() { name = name, localizeId = "PopUps/" + name, bundle = PopUpFaceBundle, portraitTextureName = speakers.FaceOf(speaker).Name };
    }
}
