// A line appears letter by letter. If it is too long for the box, it scrolls up meanwhile.
public partial class StoryTextUI
{
    const int ShownLines = 3;
    const int LettersBeforeScroll = 18;             // when this many letters are left before the next line begins, the text scrolls up to make room for that line
    const float ScrollTolerance = 0.05f;            // scrolling ends when this little is left, as a share of the way that the text can scroll

    public float typeDelaySpeed = 0.02f;            // seconds until the next letter appears
    public int characterDisplaySkipCount = 2;       // letters that appear at a time after players have pressed a button to hurry
    public float scrollSpeed = 5;
    public float scrollLineIncrement = 0.1f;        // one line, as a share of the way that the text can scroll
    public ScrollView textScrollRect;
    public Typewriter testTextTyper;
    public Text textMeshProRef;
    public LocalizedText textLocalize, speakerLocalize;

    float realScrollLineIncrement;
    bool dialogDone, needToScroll;
    int printedChar, currentPrintedLine;
    Routine updateScrollCoroutine;

    void InitCurrentDialog(DialogData line)
    {
        textScrollRect.Vertical = 1;
        (continueIndicatorRef.Object.Active, continueCanvasGroup.alpha) = (false, 0);
        (textLocalize.Term, speakerLocalize.Term) = (line.localizeId, line.speakerId);
        speakerLocalize.Transform.Parent.Object.Active = line.speakerId != "";
        if (line.audioEvent != "") Audio.Fire(line.audioEvent + GlobalParam.DialogList.GetCurrentAudioSuffix(), soundTarget != null ? soundTarget.Object : null);
        testTextTyper.Type("<line-height=100%>" + Languages.Translate(line.localizeId), typeDelaySpeed);
        (dialogDone, needToScroll, printedChar, currentPrintedLine, realScrollLineIncrement) = (false, false, 0, 0, scrollLineIncrement);
        updateScrollCoroutine.Stop();
        updateScrollCoroutine = Run(Scroll());
        if (Get<Notice>().Is(out var notice)) notice.isUnread = true;
    }

    void HandleCharacterPrinted(int letters)
    {
        printedChar += letters;
        var lines = textMeshProRef.Layout.Lines;
        if (currentPrintedLine + 1 >= lines.Length || printedChar < lines[currentPrintedLine + 1].FirstLetter - LettersBeforeScroll) return;
        currentPrintedLine++;
        needToScroll |= currentPrintedLine >= ShownLines;
    }

    void HandlePrintCompleted()
    {
        if (needValidationForNextDialog)
        {
            continueIndicatorRef.Object.Active = true;
            continueIndicatorRef.Play(continueIndicatorAnimState);
        }
        int unreached = textMeshProRef.Layout.Lines.Length - Math.Max(ShownLines, currentPrintedLine + 1);
        if (unreached > 0) textScrollRect.Vertical = MathF.Max(0, textScrollRect.Vertical - realScrollLineIncrement * unreached);
        dialogDone = true;
    }

    IEnumerator<Wait> Scroll()
    {
        yield return Wait.NextFrame;
        textScrollRect.Vertical = 1;
        if (textMeshProRef.Layout.Lines.Length <= ShownLines) yield break;
        float target = 1;
        while (!dialogDone || needToScroll || MathF.Abs(textScrollRect.Vertical - target) > ScrollTolerance)
        {
            textScrollRect.Vertical = Blend(textScrollRect.Vertical, target, scrollSpeed * Clock.UnscaledDelta);
            if (needToScroll) (target, needToScroll) = (MathF.Max(0, target - realScrollLineIncrement), false);
            yield return Wait.NextFrame;
        }
        textScrollRect.Vertical = target;           // scrolls the last bit, or half of the last line would stay hidden
    }
}
