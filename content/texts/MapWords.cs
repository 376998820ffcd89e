namespace Brondelix.Content;

/// The texts of the garden map.
public sealed class MapWords : Glossary
{
    protected override string Lines => string.Join('\n', Garden.Worlds.Select(world => $"{world.Term} | {world.TranslatedNames}")) + """

        GardenMap/Play | Play | Jouer | Играть | 遊ぶ | 시작 | 开始 | 開始
        GardenMap/Parts | Which part? | Quelle partie ? | Какая часть? | どのパート？ | 어디부터 할까요? | 哪一部分？ | 哪一部分？
        GardenMap/Shut | Still a bud.\nFinish the level before it first. | Encore en bouton.\nIl s'ouvre après le niveau précédent. | Пока это бутон.\nПройди уровень перед ним. | まだつぼみ。\n前のステージが終わると、さくよ。 | 아직 꽃봉오리예요.\n앞 스테이지를 마치면 열려요. | 还是花苞。\n通过前一关后开放。 | 還是花苞。\n通過前一關後開放。
        GardenMap/NotThere | This corner of the garden is still growing. | Ce coin du jardin pousse encore. | Этот уголок сада ещё растёт. | 庭のこのあたりは、まだ育っているところ。 | 정원의 이 구석은 아직 자라는 중이에요. | 花园的这个角落还在生长。 | 花園的這個角落還在生長。
        GardenMap/Webs | Webs | Toiles | Паутины | クモのす | 거미줄 | 蛛网 | 蛛網
        GardenMap/Skills | Skills | Talents | Умения | わざ | 기술 | 技能 | 技能
        GardenMap/Skins | Clothes | Tenues | Наряды | きせかえ | 의상 | 服装 | 服裝
        GardenMap/Playbills | Playbills | Affiches | Афиши | ポスター | 포스터 | 海报 | 海報
        GardenMap/Boards | Best times | Meilleurs temps | Лучшее время | ベストタイム | 최고 기록 | 最快纪录 | 最快紀錄
        GardenMap/Easy | Easy | Facile | Легко | やさしい | 쉬움 | 简单 | 簡單
        GardenMap/Normal | Normal | Normal | Обычно | ふつう | 보통 | 普通 | 普通
        GardenMap/Hard | Hard | Difficile | Трудно | むずかしい | 어려움 | 困难 | 困難
        GardenMap/EasyText | Hits hurt you half as much.\nThe best rank is an A. | Les coups te font deux fois moins mal.\nLe meilleur rang est A. | Тебя бьют вдвое слабее.\nВысший ранг — A. | 受けるダメージは半分。\nランクはAまで。 | 받는 피해가 절반이에요.\n최고 랭크는 A예요. | 受到的伤害减半。\n最高评级为 A。 | 受到的傷害減半。\n最高評級為 A。
        GardenMap/NormalText | As the garden likes it. | Comme le jardin l'aime. | Как нравится саду. | 庭のおすすめ。 | 정원은 이게 딱 좋대요. | 花园本来的样子。 | 花園本來的樣子。
        GardenMap/HardText | Hits hurt twice as much. Only lanterns and statues bring friends back. | Les coups font deux fois plus mal. Seules les lanternes et les statues ramènent tes amis. | Бьют вдвое сильнее. Друзей возвращают только фонари и статуи. | 受けるダメージは2倍。なかまは\nランタンか石像でしかもどらない。 | 받는 피해가 두 배. 친구는 등불과 석상에서만 돌아와요. | 受到的伤害加倍。只有灯笼和雕像能让伙伴回来。 | 受到的傷害加倍。只有燈籠和雕像能讓夥伴回來。
        GardenMap/Left | Still hidden in the garden:\n{0} | Encore à trouver dans le jardin :\n{0} | В саду ещё спрятано:\n{0} | まだ庭にかくれているよ：\n{0} | 정원에 아직 숨어 있어요:\n{0} | 花园里还藏着：\n{0} | 花園裡還藏著：\n{0}

        UIMessages/LevelShut | That bud is still shut. | Ce bourgeon est encore fermé. | Этот бутон ещё закрыт. | そのつぼみは、まだ開いていないよ。 | 그 꽃봉오리는 아직 닫혀 있어요. | 那个花苞还没开。 | 那個花苞還沒開。
        UIMessages/LevelNotThere | This corner of the garden is still growing. | Ce coin du jardin pousse encore. | Этот уголок сада ещё растёт. | 庭のこのあたりは、まだ育っているところ。 | 정원의 이 구석은 아직 자라는 중이에요. | 花园的这个角落还在生长。 | 花園的這個角落還在生長。
        """;
}
