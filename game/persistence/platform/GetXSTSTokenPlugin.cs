/// Stands for a console's sign-in token. It does nothing, because the local services need no token.
public class GetXSTSTokenPlugin;
