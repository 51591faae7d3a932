/*
 * Photographs the toy through a second camera and shows the results as cards. The pictures array
 * and the card list share one numbering, so they must change together, and Open is the place where
 * that happens. Shooting, confirming a card and the Player at the start all change or read the
 * album and then go through Open.
 */
using Game.Kit.Panels;
using Game.Kit.Photos;

namespace Yard;

/// <summary>Takes photos of a spinning toy into an album, which stays on the disk. A confirmed card is thrown away.</summary>
public sealed class AlbumYard : Scene
{
    const CollectionType Album = CollectionType.PhotoRoom;

    Picture[] pictures = [];

    protected override void Build()
    {
        var view = Root.Add("Camera").Add(new Camera { Background = Color.Hex("#FFE3EE") }).Node;
        var toy = Root.Add("Toy", new(0, 3.2f));
        toy.Scale = new(8);
        toy.Add(new Sprite("icons/teddy-bear"));
        toy.TurnBy(360, 6).With(Ease.Linear).Loop();

        var lens = Root.Add("Lens", toy.Position).Add(new Camera { Background = Color.Hex("#BDE7FF"), Size = 1.8f, DrawOrder = -1 });
        var photographer = lens.Node.Add(new PhotoCamera { CollectionType = Album, Size = (420, 420), PhotoCollectEffect = Root.Add("Effect").Add<PhotoCollectEffect>() });
        var canvas = Root.AddCanvas().Node;
        var cards = CardList.AddTo(canvas, 0, (card, number) => card.Picture = pictures[number], new(460, 480), new(0, -210));
        // The old pictures are disposed before the array is replaced, as nothing else here holds
        // them afterwards. The count comes last, so cards are filled from the new array.
        void Open()
        {
            foreach (var picture in pictures) picture.Dispose();
            pictures = SpritesRepository.GetFromRepository(Album);
            cards.Count = pictures.Length;
        }
        cards.OnConfirmed += number =>
        {
            // The card's number is also the index in the album. After removing 1 of 0 to 3, Open
            // renumbers the rest as 0 to 2.
            SpritesRepository.RemoveAt(Album, number);
            Open();
        };
        canvas.AddButton("ui/buttons/round-primary", "ui/symbols/camera", position: new(-140, -140), at: At.TopRight, name: "Shoot", clicked: () =>
        {
            photographer.TryToDoPhoto();
            Open();
            cards.ScrollTo(pictures.Length - 1);
        });
        Root.Add(new Player(() =>
        {
            Open();
            return Task.CompletedTask;
        }));
    }
}
