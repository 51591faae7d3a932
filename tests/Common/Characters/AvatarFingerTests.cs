using Tests.Engine;

namespace Tests.Common.Characters;

public class AvatarFingerTests
{
    [Fact]
    public void The_hand_shows_the_latest_wish_and_the_camera_stays_on_the_floor()
    {
        var host = Stage.Start();
        var root = host.Scene.Root;
        var camera = root.Add("Camera", new(0, 1));
        camera.Add(new Camera());
        var finger = root.Add("Finger").Add(new AvatarFinger { CameraBounds = new(new(-10, 0), new(10, 2)) });
        finger.PointAt(root.Add("Cup", new(4, -2)));
        host.Run(0.1f);
        finger.PointAt(root.Add("Chair", new(-14, -3)));
        host.Run(1.5f);
        Assert.Equal(new(-10, 1), camera.Position);
        Assert.Equal(-14, Camera.Main!.ToWorld(HeadlessHost.PlaceOf(host.Find("Hand"))).X, 0.5f);
        host.Run(3);
        Assert.False(host.Find("Hand").Active);
    }
}
