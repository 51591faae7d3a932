/*
 * Make returns a new node that carries a ServiceFade; the caller places it.
 */
namespace Ovra;

/// <summary>The cover between scenes.</summary>
static class FadeScreen
{
    public static Node Make()
    {
        var node = new Node("FadeScreen");
        node.Add<ServiceFade>();
        return node;
    }
}
