using static Hint;

// The parts of the banner, from left to right: buttons, a picture, a custom object, the words, another picture.
public partial class HintTextUI
{
    const float SpacerHeight = 50;

    public Text hintText;
    public LocalizedText hintLocalize;
    public CanvasRect textSeparator;
    public CanvasRect backgroundTransform;
    public Row layoutGroup;
    public float backgroundWidthOffset;
    public SceneObject backGroundDecoLeft, backGroundDecoRight;
    public ChangeImgDependingOnDevice hintImg, hintImg2;
    public Text separator;
    // Overridden in content/menus/hud/StoryHud.cs.
    public float textPreferredSizeOffset = 80;
    public CanvasRect imageSeparator;
    public SceneObject hintAnimatedImageObject;
    public SkeletonGraphic hintAnimatedImageSkeleton;
    public Image hintAddiotianalImage, hintAddiotianalImageRight;
    public CanvasRect prefabFolder;

    SceneObject instantiatePrefab;
    float maxWidthText;

    /// Takes one step per frame, because a button knows its width only after it has been shown once.
    IEnumerator<Wait> LayOut(Hint hint, float duration)
    {
        yield return Wait.NextFrame;
        if (MustWait) yield return Wait.For(WaitForDialog());
        Clear(hint);
        yield return Wait.NextFrame;
        ShowButtons(hint);
        yield return Wait.NextFrame;
        ShowPicture(hint);
        yield return Wait.NextFrame;
        if (SpawnPrefab(hint))
        {
            yield return Wait.NextFrame;
            MakeRoomForPrefab();
        }
        yield return Wait.NextFrame;
        hintLocalize.Term = hint.localizedMessageToShow;
        hintText.Box.Width = hint.overrideTextMaxSize ? hint.overrideTextSize : maxWidthText;
        yield return Wait.NextFrame;
        FitWords();
        yield return Wait.NextFrame;
        if (IsReadInTurns) yield return Wait.For(MeasureAllButtons());
        Show(hint, duration);
    }

    void Clear(Hint hint)
    {
        (CanvasGroup.alpha, inPause, widestContent) = (0, false, 0);
        textSeparator.Size = new(builtTextIndent, SpacerHeight);
        hintImg.player = hintImg2.player = reader;
        PrefabPool.Release(instantiatePrefab);
        instantiatePrefab = null;
        backGroundDecoLeft.Active = backGroundDecoRight.Active = true;
        textSeparator.Object.Active = hintText.Object.Active = hint.displayText;
    }

    void ShowButtons(Hint hint)
    {
        bool hasSecond = hint.displayInput && hint.applyIcon2;
        ShowButton(hintImg, hint.displayInput, hint.actionToShow, hint.glyphType);
        ShowButton(hintImg2, hasSecond, hint.actionToShow2, hint.glyphType2);
        separator.Object.Active = hasSecond && hint.actionSeparatorType != HintSeparator.None;
        separator.text = hint.actionSeparatorType == HintSeparator.Plus ? "+" : "/";
    }

    static void ShowButton(ChangeImgDependingOnDevice glyph, bool isShown, int action, InputVisual.GlyphEntry.GlyphType type)
    {
        (glyph.actionNeeded, glyph.glyphType, glyph.isAxis) = (action, type, action is ActionId.Move_Horizontal or ActionId.Move_Vertical);
        glyph.Object.Active = isShown;
    }

    void ShowPicture(Hint hint)
    {
        bool isStill = hint.imageType == HintImageType.Image, moves = hint.imageType == HintImageType.AnimatedImage;
        bool standsRight = isStill && hint.imagePosition == HintImagePosition.Right;
        hintAnimatedImageObject.Active = false;
        hintAddiotianalImage.Object.Active = isStill && !standsRight;
        hintAddiotianalImageRight.Object.Active = standsRight;
        backGroundDecoLeft.Active = !standsRight;
        imageSeparator.Object.Active = moves && hint.displayInput || isStill && (hint.displayInput || hint.prefab != null);
        if (!isStill && !moves) return;

        (imageSeparator.Object.Active ? imageSeparator : textSeparator).Size = new(hint.imageSeparatorSize, SpacerHeight);
        if (moves) ShowFigure(hint);
        else
        {
            var picture = standsRight ? hintAddiotianalImageRight : hintAddiotianalImage;
            (picture.sprite, picture.Box.Size) = (hint.imageSprite, new(hint.spriteSize));
        }
    }

    void ShowFigure(Hint hint)
    {
        var figure = hintAnimatedImageSkeleton;
        (figure.skeleton, figure.SharedMaterial, figure.Transform.LocalScale) = (hint.skeletonDataAsset, hint.skeletonMaterial, new(hint.animScale));
        figure.Get<ClipPlayer>().clip = hint.skeletonDataAsset.FindClip(hint.startingAnimation);
        hintAnimatedImageObject.Active = true;
    }

    bool SpawnPrefab(Hint hint)
    {
        if (prefabFolder == null) return false;
        instantiatePrefab = PrefabPool.Instantiate(hint.prefab, prefabFolder.Transform);
        return prefabFolder.Object.Active = instantiatePrefab != null;
    }

    void MakeRoomForPrefab()
    {
        if (instantiatePrefab == null) return;
        prefabFolder.Size = instantiatePrefab.Get<CanvasRect>().Size;
        instantiatePrefab.Transform.LocalPosition = Vector3.Zero;
    }

    void DestroyPrefabs(object param)
    {
        if (prefabFolder == null) return;
        foreach (var child in prefabFolder.Transform) TavikGameObject.Destroy(child.Object);
    }

    void FitWords()
    {
        textIndent = textSeparator.Width;
        if (hintText.Layout.FitsOneLine) hintText.Box.Width = MathF.Min(hintText.Box.Width, hintText.PreferredSize.X + textPreferredSizeOffset);
        else BalanceLines();
        CanvasGroup.alpha = 0;
    }

    // Makes the text as narrow as its number of lines and its letter size allow, so that no last word stands alone.
    void BalanceLines()
    {
        const float Step = 12;
        var (lines, size) = (hintText.Layout.Lines.Length, hintText.Layout.Size);
        do hintText.Box.Width -= Step;
        while (hintText.Layout.Lines.Length == lines && hintText.Layout.Size == size && hintText.Layout.FitsRoom);
        hintText.Box.Width += Step;
    }

    void FitBackground()
    {
        KeepWordsInPlace();
        backgroundTransform.Width = layoutGroup.Measure().X + backgroundWidthOffset;
    }

    // Fits the background in each frame: the player may switch to another device, whose buttons are wider or narrower.
    public override void OnLateFrame()
    {
        if (!hintInProgress) return;
        shownFor += Clock.Delta;
        if (MustWait && !inPause) InterruptHint();
        else FitBackground();
    }
}
