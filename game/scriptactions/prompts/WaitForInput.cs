using static InputVisual.GlyphEntry;

namespace ScriptActions;

/// Waits until a hero presses a button: any hero, or one who stands in a zone. The button is shown while somebody may press it.
public class WaitForInput : ScriptAction, IChecked
{
    public ScriptEvent inputCatchedEvent;
    public ScriptVariable<SceneObject> storeGameObject = new();         // the hero who pressed the button
    public InputType actionNeeded;
    public bool isAxis;
    public float axisValue;                                             // how far a stick must be pushed; below 0 to the left, or down
    public InputBehaviorType inputBehaviorType;
    public bool disableNeededInput = true;                              // meanwhile, this button and the one for heavy blows don't trigger the heroes' own moves
    public GlyphType glyphType;
    public ScriptVariable<SceneObject> UIButtonHolder = new();
    public bool useCollider;
    public ScriptVariable<SceneObject> colliderOwner = new();
    public ActionCollisionOptions collisionOptions = new();             // which characters count in the zone
    public ControllerConditions controllerConditions = new();

    readonly PromptedHeroes controllers = new();
    bool initDone;
    Collider myCol;
    CollidingEnumerator colEn;
    PromptGlyph glyph;
    AxisInputParameters axisParameter;

    SceneObject Zone => ObjectOrOwn(colliderOwner);

    public IEnumerable<Mistake> SetupMistakes()
    {
        if (!useCollider) yield break;
        if (Zone.Get<Collider>() == null) yield return new(nameof(colliderOwner), "can't be touched: give it a collider");
        if (collisionOptions.layers.Equals(default(LayerMask))) yield return new(nameof(collisionOptions), "has no layers, so nobody counts");
    }

    public void Init()
    {
        glyph ??= PromptGlyph.CreateAt(ObjectOf(UIButtonHolder));       // still null if there was no HUD at the last call
        if (initDone) return;
        initDone = true;
        if (disableNeededInput) controllers.blockedInputs = [actionNeeded, InputType.heavyAttack];
        if (isAxis) axisParameter = new(axisValue);
        if (!useCollider || !Zone.Get<Collider>().Is(out myCol)) return;
        collisionOptions.InitColliders(Zone);
        colEn = Zone.GetOrAdd<CollidingEnumerator>();
        (colEn.onTrigger, colEn.onCollision) = (true, false);
        (colEn.needToBePlayerOrControlled, colEn.testRootObject) = (false, false);
        colEn.mask |= collisionOptions.layers;
    }

    public override void OnEnter()
    {
        Init();
        EventManager.AddListener(CustomMessage.PlayerUnspawned, OnPlayerDeath);
        if (!useCollider) EventManager.AddListener(CustomMessage.PlayerSpawned, OnPlayerSpawn);
        if (colEn != null)
        {
            colEn.StartCollidingEvent += TriggerEnter2D;
            colEn.ExitCollidingEvent += TriggerExit2D;
        }
        AddPlayers();
        UpdateInputGlyph();
    }

    /// Adds heroes who are already there, because a zone only reports newcomers.
    public void AddPlayers()
    {
        foreach (var hero in PlayerNetSpawner.SpawnedPlayers)
            if (!useCollider || BodyInZone(hero).Is(out var body) && collisionOptions.CheckOptions(body.Object)) AddController(hero);
    }

    Collider BodyInZone(Custom2DController character)
    {
        if (myCol != null)
            foreach (var body in character.PhysicColComp)
                if (body.IsTouching(myCol)) return body;
        return null;
    }

    public void AddController(Custom2DController controller)
    {
        if (controllers.Add(controller)) RunsEachFrame = true;
    }

    public void RemoveController(Custom2DController controller)
    {
        if (controllers.Remove(controller) && controller != null && disableNeededInput) controller.inputHandler.SetInputValue(actionNeeded, false);
    }

    void OnPlayerSpawn(object message)
    {
        AddPlayers();
        UpdateInputGlyph();
    }

    void OnPlayerDeath(object message)
    {
        RemoveController(message as Custom2DController);
        UpdateInputGlyph();
    }

    void TriggerEnter2D(SceneObject visitor)
    {
        if (visitor == null || !collisionOptions.CheckOptions(visitor)) return;
        AddController(visitor.GetAbove<Custom2DController>());
        if (collisionOptions.allPlayersMustBePresent) AddPlayers();             // the last hero has come, so now all of them count
        UpdateInputGlyph();
    }

    // A character has many colliders. It has left once its body no longer touches the zone.
    void TriggerExit2D(SceneObject visitor)
    {
        if (visitor == null || !visitor.GetAbove<Custom2DController>().Is(out var character) || BodyInZone(character) != null) return;
        RemoveController(character);
        if (collisionOptions.allPlayersMustBePresent) RemoveAllControllers();
        UpdateInputGlyph();
    }

    void RemoveAllControllers()
    {
        while (controllers.all.Count > 0) RemoveController(controllers.all[^1]);
    }

    public void UpdateInputGlyph()
    {
        if (actionNeeded == InputType.grab) MobileSpecialInputHandler.waitingForGrabInput = controllers.all.Count > 0;
        if (controllers.all.Count == 0) glyph?.Hide();
        else if (InputHandler.InputTypeToAction(actionNeeded) is { } action) glyph?.Show(controllers.all, action.Id, isAxis, glyphType);
    }

    // Runs only while a hero is in reach.
    public override void OnFrame()
    {
        RemoveMissing();
        RunsEachFrame = controllers.all.Count > 0;
        if (controllers.all.Count > 0) UpdateInputGlyph();                      // another hero may be nearest now, or the player may have switched to another device
        foreach (var hero in controllers.all)
        {
            if (!hero.inputHandler.IsInputConditionRespected(actionNeeded, axisParameter, inputBehaviorType) || !controllerConditions.AreConditionsRespected(hero)) continue;
            if (!isAxis) hero.inputHandler.SetInputValue(actionNeeded, false);
            storeGameObject.Store(hero.Object);
            Send(inputCatchedEvent);
            return;
        }
    }

    void RemoveMissing()
    {
        for (int i = controllers.all.Count - 1; i >= 0; i--)
        {
            if (controllers.all[i] is var hero && hero != null && !hero.Invisible && !hero.IsDead) continue;
            RemoveController(hero);
            if (hero != null && hero.IsDead && disableNeededInput) hero.inputHandler.SetDisabledInputValue(InputType.heavyAttack, DisabledType.high);     // stays blocked until the hero is reset
            UpdateInputGlyph();
        }
    }

    public override void OnExit()
    {
        RemoveAllControllers();
        UpdateInputGlyph();
        EventManager.RemoveListener(CustomMessage.PlayerUnspawned, OnPlayerDeath);
        EventManager.RemoveListener(CustomMessage.PlayerSpawned, OnPlayerSpawn);
        if (colEn == null) return;
        colEn.StartCollidingEvent -= TriggerEnter2D;
        colEn.ExitCollidingEvent -= TriggerExit2D;
    }
}
