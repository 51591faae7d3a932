using Game.Reception.Hub;

namespace Tests.Game.Reception;

public class FreePlacesTests
{
    [Theory]
    [InlineData("ReceptionFloor_1")]
    [InlineData("ReceptionFloor_2")]
    [InlineData("ReceptionFloor_3")]
    [InlineData("ReceptionFloor_4")]
    [InlineData("ReceptionFloor_Roof")]
    public void Who_stops_can_be_seen(string floor)
    {
        SaveManager.ResetSaves();
        var host = new HeadlessHost();
        host.Start(floor).Run(5);
        var places = ScriptsController.Instance!.freePlaces!;
        var (stops, hidden) = (0, 0);
        for (var second = 0; second < 120; second++)
        {
            var before = ScriptsController.Instance.floorController.GetAllDolls()
                .ToDictionary(doll => doll, doll => doll.Node.WorldPosition);
            host.Run(1);
            foreach (var (doll, place) in before)
            {
                if (doll.IsOnTaker || doll.IsPlayActivity || !doll.Node.IsLive || Vector2.Distance(place, doll.Node.WorldPosition) > 0.05f)
                    continue;
                stops++;
                if (!places.IsFree(place, doll.Node)) hidden++;
            }
        }
        Assert.True(hidden <= 2 + 0.15f * stops, $"{hidden} of {stops}");
    }
}
