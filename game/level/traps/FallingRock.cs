/// A rock that falls after dust and a mark on the ground have warned of it. It hurts heroes below, then lies there and can be lifted and thrown.
/// It crumbles when nobody has held it for a while.
public class FallingRock : Behaviour
{
    public float warningTime = 0.8f, crumbleDelay = 12;         // seconds of warning before it falls; seconds until it crumbles
    public float restingHeight = 2;                             // units from the ground to the middle of a lying rock
    public float height = 46, speed = 70;                       // the rock begins its fall this many units above the mark; units a second
    public SceneObject landingMark;                             // stays where it is until the rock is down
    public RigidBody rock;
    public SceneObject damageZone;                                  // hurts heroes on the way down, and shows the rush of air around the rock
    public string crumbleFx = "", fallSound = "", landSound = "";   // name of an effect, and of two sounds

    const float Slow = 1, RestTime = 0.1f;                      // units a second below which a rock counts as still; seconds that it must be still, because thrown rocks also stop briefly in mid-air

    Grabbable thing;
    bool hasLanded;
    float looseFor, stillFor;                                   // seconds since it was last held, and since it last moved

    public override void OnStart()
    {
        thing = rock.Get<Grabbable>();
        Run(Fall());
    }

    public override void OnFrame()
    {
        bool isLoose = hasLanded && (rock == null || thing.canBeGrabbed);
        looseFor = isLoose ? looseFor + Clock.Delta : 0;
        stillFor = isLoose && rock != null && rock.Velocity.Length() < Slow ? stillFor + Clock.Delta : 0;
    }

    /// Whether it lies still and nobody holds it.
    public bool IsLyingLoose => stillFor > RestTime;

    IEnumerator<Wait> Fall()
    {
        var stone = rock.Object;
        (stone.Active, damageZone.Active) = (false, true);
        Audio.Fire(fallSound, Object);
        yield return Wait.Seconds(warningTime);
        stone.Active = true;
        (rock.Position, rock.IsKinematic, rock.Velocity) = (Transform.Position.Flat() + new Vector2(0, height), true, new(0, -speed));
        yield return Wait.Until(() => rock == null || rock.Position.Y < Transform.Position.Y + speed * Clock.Step + restingHeight);
        damageZone.Active = false;
        (rock.IsKinematic, rock.Velocity) = (false, new(0, -5));
        Audio.Fire(landSound, stone);
        landingMark.Active = false;
        hasLanded = true;
        yield return Wait.Until(() => looseFor > crumbleDelay);
        Crumble();
    }

    public void Crumble()
    {
        if (rock != null) FxSpawner.SpawnFx(crumbleFx, rock.Transform.Position, null);
        TavikGameObject.Destroy(Object);
    }
}
