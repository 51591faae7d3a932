namespace Engine.Interface;

/// <summary>A component that changes how its node and all below it are drawn together.</summary>
interface IGroupLook
{
    float Alpha => 1;

    /// <summary>In the node's own space, with the radius of its corners: nothing outside is shown.</summary>
    (Box Area, float Radius)? Clip => null;
}
