/// Keeps dialogs, hints and banners from covering the heroes or one another. Notices lie one above the other at the lower edge, where the ground is.
/// Notices that aren't about the level, such as news about a pad, hang at the upper edge, below the paper lanterns with the heroes' faces.
/// A notice moves to the other edge if it would hide a hero, his light in the Underworld, the ground
/// below him, a boss's face or the thing that it is about. Over a level's results, all notices hang at the upper edge.
/// A hint also keeps clear of awake foes, buttons over things, and the eyes that look out of pits.
public class NoticeBoard : Behaviour
{
    public float margin = 10, gap = 2;          // units
    public float bossBarHeight, nameCardHeight, secondLineHeight; // units taken by the boss's bar; by a name card; by the card's second line
    public float feetTolerance = 8;             // units by which a notice may cover a hero's feet. At 0, the notice would move each time the camera bobs
    public float groundSearchRange = 40, fallTime = 4; // units searched below a falling hero for the place where he will land; seconds for which notices leave that place free after gravity turns over
    public float subjectSize = 30;              // units kept free around the thing that a notice is about
    public float lightSize = 24;                // units kept free around the light that carries a hero in the Underworld
    public float bossNameY = 60, bossNameX = -206;             // where a hint takes the place of the boss's name: units from the lower edge; units from the middle of the screen
    public float topMarginBesideLanterns = 104; // units that a hint leaves free at the upper edge if only one hero plays: there is room beside his lantern on the HUD
    public float lanternWidth = 256, findCountsWidth = 450;    // units taken at the upper corners: by the lanterns; by the counts of pips and keys
    public float pauseNameWidth = 440;          // units taken by the title of the pause, at the upper left
    public float backButtonWidth = 578;         // units from the left edge: in the options, notices lie at the foot of the screen, beside the Back button
    public float placeMemoryTime = 5;           // seconds for which players still look for the next hint where the last one was

    readonly List<Notice> notices = new();
    CanvasRect board;
    float heightTakenBelow, heightTakenAbove;   // units taken at the lower edge; at the upper edge
    (float left, float right) touchMargins;     // units taken at the ends of the lower edge
    bool isUpsideDown;                          // heroes walk on ceilings
    float turnedAt = float.NegativeInfinity;    // time at which up and down last changed places
    bool areResultsShown;                       // the results are shown: notices hang at the upper edge, because the buttons of the results are at the lower edge
    bool areOptionsShown;                       // the options are open: they fill the upper edge
    bool isPauseShown;                          // the pause is open: hanging notices lie beside its title, or they would cover the choices below

    public override void OnStart() => board = Get<CanvasRect>();

    public void Pin(Notice notice)
    {
        notice.isPlaced = false;
        notices.Insert(notice.hasPriority ? 0 : notices.Count, notice);
    }

    public void Unpin(Notice notice) => notices.Remove(notice);

    public override void OnLateFrame()
    {
        float newFloor = PlayerUI.Current.bossLifeBarActivated ? bossBarHeight : 0;
        float newSky = PlayerUI.Current.panelNameInstance == null ? 0 : PlayerUI.Current.NameCardHasSecondLine ? nameCardHeight + secondLineHeight : nameCardHeight;
        bool isOverResults = PlayerUI.GetCurrentAdditionalMenu is AdventureEndOfLevel;
        bool isOverPause = PlayerUI.IsPauseMenuShown, isOverOptions = PlayerUI.Current.IsOptionsShown();
        foreach (var notice in notices)
            notice.isPlaced &= newFloor == heightTakenBelow && PlayerUI.Current.TouchMargins == touchMargins && newSky <= heightTakenAbove && isOverResults == areResultsShown && ((isOverPause, isOverOptions) == (isPauseShown, areOptionsShown) || !notice.hangsAtTop) && notice.IsShown;
        (heightTakenBelow, heightTakenAbove, areResultsShown, isPauseShown, areOptionsShown) = (newFloor, newSky, isOverResults, isOverPause, isOverOptions);
        touchMargins = PlayerUI.Current.TouchMargins;
        if (Footing.Up.Y < 0 != isUpsideDown) (isUpsideDown, turnedAt) = (!isUpsideDown, Clock.Now);
        foreach (var notice in notices)
        {
            if (notice.IsShown) MoveIfNeeded(notice);
            if (notice.wasShown = notice.IsShown) notice.lastShown = Clock.Now;
        }
        if (PlayerUI.Current.bossLifeBarInfo.portrait.Is(out var boss)) boss.hidesName = touchMargins == default && notices.Exists(static notice => notice is { staysPut: true, isHigh: false, wasShown: true });
    }

    // Moves a notice only if it must, because somebody may be reading it.
    void MoveIfNeeded(Notice notice)
    {
        if (!notice.isPlaced || !notice.hasPriority && Obstacle(notice, notice.place) != null)
        {
            var before = notice.place;
            notice.isPlaced = false;
            bool isAbove = (notice.hangsAtTop && !areOptionsShown || ReappearsAtTop(notice)) && !notices.Exists(static other => other is { staysPut: true, isPlaced: true, isHigh: true });
            PlaceNotice(notice, high: areResultsShown || !FitsBetweenTouchControls(notice) || isAbove != IsBetterPlaced(notice, high: !isAbove));
            notice.paper.group.alpha = notice.wasShown && notice.place != before ? 0 : 1;       // hidden for a moment, so that nobody sees it jump
            return;
        }
        notice.inTheWayFor = !notice.staysPut && IsBetterPlaced(notice, !notice.isHigh) ? notice.inTheWayFor + Clock.Delta : 0;
        bool isDue = notice.inTheWayFor > (notice.isUnread ? 0 : notice.patience);
        notice.isUnread = false;
        if (isDue)
        {
            PlaceNotice(notice, !notice.isHigh);
            notice.paper.group.alpha = 0;       // fades in again by itself
        }
        else MoveToPlace(notice);
    }

    bool ReappearsAtTop(Notice notice) => notice is { staysPut: true, isHigh: true } && Clock.Now - notice.lastShown < placeMemoryTime && !IsInTheWay(notice, high: true);

    void PlaceNotice(Notice notice, bool high)
    {
        (notice.place, notice.isHigh, notice.isPlaced, notice.inTheWayFor) = (FreePlace(notice, high), high, true, 0);
        MoveToPlace(notice);
        if (!notice.hasPriority) return;
        while (Obstacle(notice, notice.place).Is(out var other)) other.isPlaced = false;
    }

    // Whether there is room for the notice at the lower edge, between the stick and the buttons for fingers.
    bool FitsBetweenTouchControls(Notice notice) => touchMargins == default || notice.UnmovedArea(Transform).Width <= board.Width - touchMargins.left - touchMargins.right;

    // For fingers, all lanterns are large and have a label.
    bool HasRoomBesideLanterns => heightTakenAbove == 0 && PlayerNetSpawner.SpawnedPlayers.Count <= 1 && !PlayerUI.Current.AreTouchControlsShown;

    void MoveToPlace(Notice notice) => notice.Move(new(notice.place.X - notice.UnmovedArea(Transform).X, notice.place.Bottom - board.Area.Bottom - margin));

    Rect FreePlace(Notice notice, bool high)
    {
        var place = notice.UnmovedArea(Transform);
        var (ceiling, ground) = (notice.topMargin, margin + heightTakenBelow);
        if (notice.staysPut && high)
        {
            place.X = MathF.Min(place.X, board.Area.Right - findCountsWidth - place.Width);
            if (HasRoomBesideLanterns && place.X > board.Area.Left + lanternWidth) ceiling = topMarginBesideLanterns;
        }
        else if (notice.hangsAtTop && areOptionsShown) (place.X, ground) = (MathF.Max(place.X, board.Area.Left + backButtonWidth), 0);
        else if (notice.hangsAtTop && isPauseShown) (place.X, ceiling) = (MathF.Max(place.X, board.Area.Left + pauseNameWidth), margin);
        else if (notice.staysPut && heightTakenBelow > 0 && touchMargins == default) (place.X, ground) = (MathF.Max(place.X, board.Area.Center.X + bossNameX), bossNameY);
        if (!high && touchMargins != default) place.X = MathF.Max(board.Area.Left + touchMargins.left, MathF.Min(place.X, board.Area.Right - touchMargins.right - place.Width));
        place.Y = high ? board.Area.Top - (areResultsShown ? margin : ceiling) - heightTakenAbove - notice.height : board.Area.Bottom + ground;
        if (notice.staysPut && !high && Obstacle(notice, place).Is(out var news) && news.place.Left - gap - place.Width > board.Area.Left + margin)
            place.X = news.place.Left - gap - place.Width;      // beside the notice in the corner: higher up, it would cover the ground on which heroes walk
        while (!notice.hasPriority && Obstacle(notice, place).Is(out var other))
            place.Y = high ? other.place.Bottom - gap - notice.height : other.place.Top + gap;
        return place;
    }

    Notice Obstacle(Notice notice, Rect place)
    {
        foreach (var other in notices)
            if (other != notice && other.isPlaced && other.place.Overlaps(place)) return other;
        return null;
    }

    bool IsBetterPlaced(Notice notice, bool high) => IsInTheWay(notice, !high) && !IsInTheWay(notice, high);

    bool IsInTheWay(Notice notice, bool high)
    {
        if (PauseManager.IsPaused || !Camera.Main.Is(out var camera)) return false;
        if (high && notice.staysPut && (isUpsideDown || PlayerNetSpawner.AnybodyChoosesHero)) return true;  // while a beaten player chooses a new hero, the heroes' labels need the upper edge
        if (!high && notice.staysPut && (PlayerUI.Current.AreTouchControlsShown || ThingsPlayersWatch.RisingThings.Count > 0)) return true;
        bool isWalkedAt = high == isUpsideDown;                 // at the heroes' feet, a notice is already in the way if they might walk into it; over their heads, only if it covers them
        var place = notice.isPlaced && notice.isHigh == high ? notice.place : FreePlace(notice, high);
        if (notice.subject != null && place.Grown(subjectSize).Contains(Seen(notice.subject.Position))) return true;
        foreach (var hero in PlayerNetSpawner.SpawnedPlayers)
        {
            if (hero == null || hero.IsDead) continue;
            Vector3 feet = hero.GetPosition(), middle = hero.GetCenterPosition();
            if (Clock.Now - turnedAt < fallTime && !hero.GetIsGrounded() && hero.FeelsGravity && Footing.GroundUnder(feet.Flat(), groundSearchRange) is { } ground)
                (feet, middle) = (ground.WithZ(feet.Z), (ground + Footing.Up * Vector3.Distance(feet, middle)).WithZ(feet.Z));
            if (isWalkedAt ? high ? Seen(feet).Y - feetTolerance > place.Bottom : Seen(feet).Y + feetTolerance < place.Top : HidesBody(middle, Vector3.Distance(feet, middle))) return true;
            if (high && hero.PlayerController.Is(out var own) && own.underworldSoul.Is(out var light) && Hides(Seen(light.Transform.Position), lightSize)) return true;
        }
        foreach (var (middle, radius) in PlayerUI.Current.BossPartsToKeepClear)
            if (HidesBody(middle, radius)) return true;
        if (!notice.staysPut) return false;
        foreach (var (middle, radius) in ThingsPlayersWatch.Circles)
            if (HidesBody(middle, radius)) return true;
        if (high) return false;
        foreach (var eyes in ThingsPlayersWatch.PitEyes)
            if (Hides(Seen(eyes.Position), 0)) return true;
        return false;

        bool HidesBody(Vector3 middle, float radius) => Hides(Seen(middle), Vector2.Distance(Seen(middle), Seen(middle + new Vector3(0, radius, 0))));

        bool Hides(Vector2 middle, float radius) => place.Grown(radius).Contains(middle);

        Vector2 Seen(Vector3 point) => board.PointFromScreen(camera.WorldToScreen(point).Flat());
    }
}
