using Brondelix.Content;
using Tavik.UI;

/// Speech, news and notes fit their boards in every language, and no word is left alone on the last line.
public class BoardsWithWords : StoryTest
{
    const float Lone = 0.4f;                // share of the longest line, below which a last word looks lost

    [Fact]
    public void NothingIsTooLongAndNoLastWordStandsAlone()
    {
        PopUpDialogManager.singleton.OpenPopUpDialog("Orchard", "Supper", 0, 0);
        DialogManager.singleton.StartDialog(["Soup1"], true, 0, null, false, null);
        UIMessagesManager.StartShowingMessage("", false, UIMessagesManager.InfoIconType.PadGood);
        ToastManager.Toast("");
        Wait(1);
        (Text board, float smallest, string[] terms)[] boards =
        [
            (Hud.storyText.textMeshProRef, 26, [.. Dialogs.Lines.Select(line => "Dialogs/" + line)]),
            (PopUpDialogManager.singleton.popUpList.First(popUp => popUp.Open).dialogText.Get<Text>(), 20, [.. Of("PopUps"), .. Of("Wing"), .. Of("Kiln")]),
            (UIMessagesManager.singleton.text, 20, Of("UIMessages")),
            (ToastManager.singleton.text, 20, [SaveManager.FailedTerm, "Save/OtherCopy", "Save/SavesAgain", "Save/Damaged", "Save/NoCloud", "Photo/Lost", "Mobile/FailGetCloudSave"]),
        ];
        var faults = new List<string>();
        InEachLanguage(() =>
        {
            foreach (var (board, smallest, terms) in boards)
                foreach (string term in terms) Read(board, smallest, Languages.Translate(term));
            foreach (string deed in Of("Did")) Read(ToastManager.singleton.text, 20, Languages.Format("Deeds/Done", Languages.Translate(deed.Replace("Did", "Deeds")), Languages.Translate(deed)));
            Read(UIMessagesManager.singleton.text, 20, Languages.Format("GardenMap/Left",
                string.Join(Languages.ListSeparator, new[] { "Results/Pips", "GardenMap/Playbills", "Results/Keys" }.Select(find => Languages.Translate(find) + " 2700"))));
        });
        Assert.Equal("", string.Join('\n', faults));

        void Read(Text board, float smallest, string words)
        {
            board.text = words;
            if (!board.Layout.FitsRoom || board.Layout.Size < smallest || EndsWithLoneWord(board.Layout)) faults.Add($"{Languages.Current}: {words}");
        }
    }

    static string[] Of(string group) => [.. Glossary.All().Select(each => each.term).Where(term => term.StartsWith(group + "/"))];

    static bool EndsWithLoneWord(TextLayout layout)
    {
        var last = layout.Lines[^1];
        if (layout.Lines.Length < 2 || layout.Letters[last.FirstLetter - 1].Code == '\n') return false; // the text itself has a line break there
        foreach (var letter in layout.Letters.Slice(last.FirstLetter, last.Count))
            if (letter.Code == ' ') return false;
        return last.Width < Lone * layout.Extent.X;
    }
}
