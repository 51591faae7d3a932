using Game.Reception.Halls;

namespace Game.Reception.Workshops;

/// <summary>Five workshops to relax in, between two quiet corners.</summary>
[SceneName("ReceptionFloor_4")]
public sealed class ReceptionFloor4Scene : Scene
{
    protected override IEnumerable BuildInParts()
    {
        Root.Add("Camera", new(0, WorkshopsLayout.Hall.CameraY)).Add(new Camera { Background = Color.Hex("#F6EBCF"), Size = WorkshopsLayout.Hall.CameraSize });
        foreach (var _ in WorkshopsHall.Build(Root.Add("Hall"))) yield return null;
    }
}
