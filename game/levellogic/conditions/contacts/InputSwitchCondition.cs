/// A zone that shows a button to the heroes in it and reports who pressed it. There, the button doesn't trigger the heroes' own moves.
public class InputSwitchCondition : SwitchCondition, IChecked
{
    public int actionNeeded;
    public bool isAxisInput;
    public InputVisual.GlyphEntry.GlyphType glyphType;
    public AxisInputParameters axisParam = new();
    public Transform UIButtonHolder;                // parent of the button's image
    public float glyphSize = 1;                     // units
    public bool onlyActivateFirstTime = true;       // stays on after the first press; if off, each press is a pulse
    public float globalCooldown;                    // seconds after a pulse during which presses don't count
    public bool disableNeededInput = true;
    public CollisionOptions collisionOptions = new();
    public bool debug;
    public SpriteRenderer inputRenderer;
    public Text textRenderer;

    readonly PromptedHeroes controllers = new();
    readonly List<Custom2DController> pressing = new();
    InputAction action;
    bool waitingForInput;
    float lockedUntil;

    bool IsLocked => Clock.Now < lockedUntil;
    InputType TakenInput => InputHandler.ActionToInputType(action, false);

    public IEnumerable<Mistake> SetupMistakes() => Input.Action(actionNeeded) is null || !isAxisInput && actionNeeded is ActionId.Move_Horizontal or ActionId.Move_Vertical
        ? [new(nameof(actionNeeded), "names no button: take one from ActionId")]
        : collisionOptions.SetupMistakes(this, nameof(collisionOptions));

    public override void OnEnabled() => EventManager.AddListener(CustomMessage.PlayerUnspawned, OnPlayerDeath);

    public override void OnDisabled()
    {
        EventManager.RemoveListener(CustomMessage.PlayerUnspawned, OnPlayerDeath);
        ReleaseAll();
    }

    public override void OnStart()
    {
        action = Input.Action(actionNeeded);
        if (disableNeededInput) controllers.blockedInputs = [TakenInput];
        collisionOptions.InitColliders(this);
        MakeGlyph();
    }

    public override void OnTriggerEnter(Contact contact) => OnTriggerStay(contact);

    public override void OnTriggerStay(Contact contact)
    {
        if (!Enabled || LastStatus || IsLocked || !collisionOptions.CheckOptions(contact.Other, false)) return;
        if (!contact.Other.GetAbove<Custom2DController>().Is(out var hero) || hero.IsDead || hero.Invisible) return;
        if (controllers.Add(hero) && !waitingForInput) ShowGlyph(hero);
    }

    // A character has many colliders. It has left once its body no longer touches the zone.
    public override void OnTriggerExit(Contact contact)
    {
        if (!contact.Other.GetAbove<Custom2DController>().Is(out var hero)) return;
        foreach (var body in hero.PhysicColComp)
            if (contact.Own.IsTouching(body)) return;
        RemovePlayer(hero);
    }

    public void OnPlayerDeath(object obj) => RemovePlayer(obj as Custom2DController);

    public void RemovePlayer(Custom2DController character)
    {
        if (controllers.Remove(character) && debug && character != null) TavikDebug.DebugLog("Input condition : Remove controller : " + character.Object);
    }

    // Each press is visible in exactly one physics step, so it is checked only here.
    public override void OnPhysicsStep()
    {
        if (!waitingForInput) return;
        for (int i = controllers.all.Count - 1; i >= 0; i--)
            if (controllers.all[i] == null || controllers.all[i].Invisible) RemovePlayer(controllers.all[i]);
        if (controllers.all.Count == 0 || LastStatus)
        {
            ReleaseAll();
            return;
        }
        ShowGlyph(controllers.all[0]);              // again and again, because the player may switch to another device
        pressing.Clear();
        foreach (var hero in controllers.all)
            if (hero.inputHandler.IsInputConditionRespected(action, isAxisInput ? axisParam : null, InputBehaviorType.Down)) pressing.Add(hero);
        foreach (var hero in pressing)
            if (IsOnAndActive && !LastStatus && !IsLocked) OnPressed(hero);
    }

    void OnPressed(Custom2DController hero)
    {
        if (disableNeededInput && !isAxisInput) hero.inputHandler.SetInputValue(TakenInput, false);     // or the hero would use this press once the button is his again
        OnConditionChanged(true, !onlyActivateFirstTime, hero.Object);
        if (onlyActivateFirstTime || globalCooldown <= 0) return;
        lockedUntil = Clock.Now + globalCooldown;
        ReleaseAll();
    }

    void ReleaseAll()
    {
        controllers.Clear();
        HideGlyph();
    }

    void MakeGlyph()
    {
        if (UIButtonHolder != null && InputVisual.InitInputGlyph(UIButtonHolder.Object).Is(out var made))
        {
            UIButtonHolder.ChangeGlobalScaleTo(Vector3.One * glyphSize);
            inputRenderer = made.GetBelow<SpriteRenderer>(true);
            if (textRenderer == null) textRenderer = made.GetBelow<Text>(true);
        }
        if (textRenderer == null && inputRenderer != null && PlayerUI.Current.Is(out var hud) && hud.inputText != null)
        {
            textRenderer = Copy(hud.inputText, inputRenderer.Transform).Get<Text>();
            textRenderer.Transform.LocalPosition = Vector3.Zero;
        }
        HideGlyph();
    }

    void ShowGlyph(Custom2DController reader)
    {
        if (textRenderer == null) MakeGlyph();      // tries again, because the glyph needs a text from the HUD, which may be loaded after the level
        waitingForInput = true;
        if (inputRenderer == null || textRenderer == null) return;
        InputVisual.GetGlyph(out var glyph, reader.PlayerInput, actionNeeded, isAxisInput, glyphType);
        InputVisual.ChangeSpriteAndSize(glyph, inputRenderer, textRenderer);
    }

    void HideGlyph()
    {
        waitingForInput = false;
        if (inputRenderer != null) inputRenderer.sprite = null;
        if (textRenderer != null) textRenderer.text = "";
    }
}
