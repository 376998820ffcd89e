/// Where characters sign on with a platform that carries them.
public class RegisterControllers : Behaviour
{
    public IRegisterControllers[] applySimilarForces;

    public void AddControllerOnPlatform(Custom2DController controller) => throw new NotImplementedException();
    public void RemoveControllerOnPlatform(Custom2DController controller) => throw new NotImplementedException();
    public void RemoveControllerOnPlatform(object controller) => throw new NotImplementedException();
    public void AddRigidbodyOnPlatform(RigidBody body) => throw new NotImplementedException();
    public void RemoveRigidbodyOnPlatform(RigidBody body) => throw new NotImplementedException();
    public void OnControlStart(object controlled) => throw new NotImplementedException();
}
