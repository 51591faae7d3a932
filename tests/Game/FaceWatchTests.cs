using Tests.Engine;
using Walks;

namespace Tests.Game;

public class FaceWatchTests
{
    /// <summary>The view is 9.6 units wide to each side, and the panel 2, with its middle at 0.</summary>
    [Theory, ExpectError("Half of a face")]
    [InlineData(5, null), InlineData(9.6f, "the side of the screen"), InlineData(10.6f, null)]
    [InlineData(1, "Panel"), InlineData(0, null), InlineData(1.5f, null)]
    [InlineData(1, null, 2), InlineData(1, null, 5, true)]
    public void A_face_that_is_half_hidden_for_a_while_is_told_once(float x, string? cover, float seconds = 12, bool isDimmed = false)
    {
        var host = Stage.Start();
        var root = host.Scene.Root;
        root.Add("Camera").Add<Camera>();
        var doll = root.AddDoll(-1, size: 0.6f).Doll;
        doll.Speed = 0;
        doll.Node.Position = new Vector2(x, 0) - doll.BoneToWorld("head", new(0, -110));
        var canvas = root.AddCanvas().Node;
        if (isDimmed) canvas.AddCurtain(Color.Black.WithAlpha(0.5f));
        canvas.AddFrame("Panel", size: new(200)).Node.Add(new Image());
        var told = new List<string>();
        Log.Written += (_, text, _) => told.Add(text);
        using (new FaceWatch(host, () => "")) host.Run(seconds);
        Assert.Equal(cover == null ? [] : [$"Half of a face is hidden by {cover}: Stage/Doll in Stage"], told);
    }
}
